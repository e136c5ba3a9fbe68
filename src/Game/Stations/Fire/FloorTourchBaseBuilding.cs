namespace Quorin;

/// <summary>The torch that stands on the floor.</summary>
public sealed class FloorTourchBaseBuilding : UsedBuilding<SBIFloorTorch>
{
    public bool gotFat, isActive;

    /// <summary>Seconds of fire left.</summary>
    public float timer;

    protected override void Load(SBIFloorTorch record)
    {
        gotFat = record.fat;
        isActive = record.active;
        timer = record.timer;
    }

    protected override void Save(SBIFloorTorch record)
    {
        record.fat = gotFat;
        record.active = isActive;
        record.timer = timer;
    }
}
