namespace Quorin;

/// <summary>The oven.</summary>
public sealed partial class Baker : Component, IStation<SBIBaker>
{
    public BurnerFurnaceBigModel[] burners = [];
    public int woodCapacity;

    /// <summary>Seconds of fire left.</summary>
    public float timerFire;
    public bool lastFrameFired;

    public BurnerFurnaceBigModel[] GetBurnerModels() => [.. burners];

    public void Load(SBIBaker record)
    {
        timerFire = record.timerFire;
        woodCapacity = record.woodCapacity;
        lastFrameFired = record.lastFrameFired;
        BurnerFurnaceBigModel.Load(burners, record.BurnerFurnaceBigModels);
    }

    public void Save(SBIBaker record)
    {
        record.timerFire = timerFire;
        record.woodCapacity = woodCapacity;
        record.lastFrameFired = lastFrameFired;
        record.BurnerFurnaceBigModels = Saved.Keep(burners, record.BurnerFurnaceBigModels);
    }
}
