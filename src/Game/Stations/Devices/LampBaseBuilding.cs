namespace Quorin;

public sealed class LampBaseBuilding : UsedBuilding<SBILamp>
{
    public bool isOn;
    public float batteryCharge;

    protected override void Load(SBILamp record)
    {
        isOn = record.isOn;
        batteryCharge = record.batteryCharge;
    }

    protected override void Save(SBILamp record)
    {
        record.isOn = isOn;
        record.batteryCharge = batteryCharge;
    }
}
