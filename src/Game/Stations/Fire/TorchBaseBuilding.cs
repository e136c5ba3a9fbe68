namespace Quorin;

/// <summary>The torch on a wall.</summary>
public sealed class TorchBaseBuilding : SavedBuilding<SBITorch>
{
    /// <summary>Seconds of fire in one cup of fat.</summary>
    public const float BURN_TIME = 500;

    public bool isFireNow, gotFat;
    public float timer;

    public override void OnActivated()
    {
        base.OnActivated();
        timer = BURN_TIME;
        gotFat = true;
        isFireNow = false;
    }

    protected override void Load(SBITorch record)
    {
        isFireNow = record.isFiredNow;
        timer = record.timer;
        gotFat = record.gotFat;
    }

    protected override void Save(SBITorch record)
    {
        record.isFiredNow = isFireNow;
        record.timer = timer;
        record.gotFat = gotFat;
    }
}
