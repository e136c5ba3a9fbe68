namespace Quorin;

/// <summary>The lightning rod.</summary>
public sealed class ThunderTargetBaseBuilding : UsedBuilding<SBIThunderTarget>
{
    public bool isBroken;

    public void OnThunderHit()
    {
        AudioManager.Instance.OrNull()?.Play(Object, "event:/Environment/env_building_destroy");
        isBroken = true;
        SaveLoadManager.Instance.SavingData.thunderTargets.Find(record => record.baseBuilding == this)?.UpdateSavingData();
    }

    protected override void Load(SBIThunderTarget record) => isBroken = record.isBroken;
    protected override void Save(SBIThunderTarget record) => record.isBroken = isBroken;
}
