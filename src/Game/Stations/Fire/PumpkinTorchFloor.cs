namespace Quorin;

public sealed class PumpkinTorchFloor : UsedBuilding<SBIPumpkinTorch>
{
    public bool isActive;

    protected override void Load(SBIPumpkinTorch record) => isActive = record.active;
    protected override void Save(SBIPumpkinTorch record) => record.active = isActive;
}
