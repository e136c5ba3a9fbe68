namespace Quorin;

public sealed class CeilingFanBaseBuilding : UsedBuilding<SBICeilingFan>
{
    public bool active;
    public RotateTransform? rotateTransform;

    public void Use()
    {
        active = !active;
        UpdateRotator();
        UpdateRecord();
    }

    public override void OnDeactivated()
    {
        base.OnDeactivated();
        rotateTransform?.StopRotateImidiately();
    }

    protected override void Load(SBICeilingFan record)
    {
        active = record.active;
        UpdateRotator();
    }

    protected override void Save(SBICeilingFan record) => record.active = active;

    void UpdateRotator()
    {
        if (active) rotateTransform?.StartRotate();
        else rotateTransform?.StopRotate();
    }
}

public sealed class SinkBaseBuilding : StationBuilding<RunningWater, SBISink>;
public sealed class BathBaseBuilding : StationBuilding<RunningWater, SBIBath>;
