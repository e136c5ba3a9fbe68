namespace Quorin;

/// <summary>The lightning rod.</summary>
public sealed partial class ThunderTargetBaseBuilding : SavedBuilding<SBIThunderTarget>
{
    public bool isBroken;

    protected override void Load(SBIThunderTarget record) => isBroken = record.isBroken;
    protected override void Save(SBIThunderTarget record) => record.isBroken = isBroken;
}
