namespace Quorin;

public sealed class CeilingFanBaseBuilding : UsedBuilding<SBICeilingFan>
{
    public bool active;

    protected override void Load(SBICeilingFan record) => active = record.active;
}

public sealed class SinkBaseBuilding : UsedBuilding<SBISink>
{
    /// <summary>Seconds of running water left.</summary>
    public float timeInteract;

    protected override void Load(SBISink record) => timeInteract = record.timerInteract;
}

public sealed class BathBaseBuilding : UsedBuilding<SBIBath>
{
    /// <summary>Seconds of running water left.</summary>
    public float timerInteract;

    protected override void Load(SBIBath record) => timerInteract = record.timerInteract;
}
