namespace Quorin;

/// <summary>Turns sea water into drinking water over a fire.</summary>
public sealed partial class WaterMaker : Component, IStation<SBIWatermaker>
{
    public SceneObject? buildBlockerTrigger;
    public bool gotWood, gotWater, gotCup;

    /// <summary>A full cup waits.</summary>
    public bool ready;
    public int cupCond;

    /// <summary>Seconds of boiling left.</summary>
    public float fireTimer;

    SceneObject? IStation<SBIWatermaker>.BuildBlocker => buildBlockerTrigger;

    public void Load(SBIWatermaker record)
    {
        gotWood = record.gotWood;
        gotWater = record.gotWater;
        gotCup = record.gotCup;
        ready = record.ready;
        cupCond = record.cupCond;
        fireTimer = record.timer;
    }

    public void Save(SBIWatermaker record)
    {
        record.gotWood = gotWood;
        record.gotWater = gotWater;
        record.gotCup = gotCup;
        record.ready = ready;
        record.cupCond = cupCond;
        record.timer = fireTimer;
    }
}
