namespace Quorin;

/// <summary>The lightning rod.</summary>
public sealed class ThunderTargetBaseBuilding : UsedBuilding<SBIThunderTarget>
{
    public bool isBroken;
    public Renderer? fullModel;
    public SceneObject? brokenModel;

    public void OnThunderHit()
    {
        AudioManager.Instance?.Play(Object, "event:/Environment/env_building_destroy");
        isBroken = true;
        UpdateView();
        UpdateRecord();
    }

    protected override void Load(SBIThunderTarget record)
    {
        isBroken = record.isBroken;
        UpdateView();
    }

    protected override void Save(SBIThunderTarget record) => record.isBroken = isBroken;

    void UpdateView()
    {
        fullModel?.Enabled = !isBroken;
        brokenModel?.Active = isBroken;
    }
}
