namespace Quorin;

public sealed partial class FurnaceBig : Component, IStation<SBIFurnaceBig>
{
    public BurnerFurnaceBigModel[] burners = [];
    public int woodCapacity, fatCapacity;

    /// <summary>Seconds of fire left.</summary>
    public float timerFire;
    public bool lastFrameFired;

    public BurnerFurnaceBigModel[] GetBurnerModels() => [.. burners];

    public void Load(SBIFurnaceBig record)
    {
        timerFire = record.timerFire;
        woodCapacity = record.woodCapacity;
        fatCapacity = record.fatCapacity;
        lastFrameFired = record.lastFrameFired;
        BurnerFurnaceBigModel.Load(burners, record.BurnerFurnaceBigModels);
    }

    public void Save(SBIFurnaceBig record)
    {
        record.timerFire = timerFire;
        record.woodCapacity = woodCapacity;
        record.fatCapacity = fatCapacity;
        record.lastFrameFired = lastFrameFired;
        record.BurnerFurnaceBigModels = Saved.Keep(burners, record.BurnerFurnaceBigModels);
    }
}
