namespace Quorin;

public sealed class WaterBarrelBaseBuilding : UsedBuilding<SBIWaterBarrel>
{
    public SceneObject? buildBlockerTrigger;
    public float timerWater;
    public bool hasCup, cupFull;
    public int cupCond;

    /// <summary>Seconds until the cup under the tap is full.</summary>
    public float timerFillCup;

    internal override SceneObject? BuildBlocker => buildBlockerTrigger;

    protected override void Load(SBIWaterBarrel record)
    {
        timerWater = record.timerWater;
        hasCup = record.hasCup;
        cupFull = record.cupFull && hasCup;
        cupCond = record.cupCond;
        timerFillCup = record.timerFillCup;
    }

    protected override void Save(SBIWaterBarrel record)
    {
        record.timerWater = timerWater;
        record.hasCup = hasCup;
        record.cupFull = cupFull;
        record.cupCond = cupCond;
        record.timerFillCup = timerFillCup;
    }
}
