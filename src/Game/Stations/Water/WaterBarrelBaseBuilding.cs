namespace Quorin;

/// <summary>Keeps rain and drinking water, and fills a cup under its tap.</summary>
public sealed class WaterBarrelBaseBuilding : UsedBuilding<SBIWaterBarrel>
{
    const float SecondsToFillCup = 2;

    public SceneObject? buildBlockerTrigger, cup, cupWater, waterParticle;

    /// <summary>The twig that plugs the tap.</summary>
    public SceneObject? waterBranch;

    public SceneObject[] WaterLevelObjects = [];
    public bool hasCup, cupFull;
    public int cupCond;

    /// <summary>Seconds until the cup under the tap is full.</summary>
    public float timerFillCup;

    readonly RainWater rain;

    public WaterBarrelBaseBuilding() => rain = new(this, speedWaterFill: 2);

    public float timerWater { get => rain.Held; set => rain.Held = value; }

    internal override SceneObject? BuildBlocker => buildBlockerTrigger;

    public bool CanAddCup() => !hasCup && rain.CanTakeWater();
    public bool CanTakeCup() => hasCup && cupFull;
    public bool CanAddWater() => rain.CanAddWater();

    public void AddEmptyCup(int cond)
    {
        (hasCup, cupFull, cupCond, timerFillCup) = (true, false, cond, SecondsToFillCup);
        UpdateView();
    }

    public void TakeFullCup()
    {
        (hasCup, cupFull, timerFillCup) = (false, false, 0);
        UpdateView();
    }

    public void AddWater()
    {
        rain.AddCup();
        UpdateView();
    }

    protected override void OnFrame()
    {
        if (!GameManager.IsWorldWatched) return;

        if (rain.Collect(Time.Delta)) UpdateView();
        if (timerFillCup <= 0 || (timerFillCup -= Time.Delta) > 0) return;

        (timerFillCup, cupFull) = (0, true);
        rain.TakeCup();
        UpdateView();
    }

    protected override void Load(SBIWaterBarrel record)
    {
        timerWater = RainWater.Checked(record.timerWater);
        hasCup = record.hasCup;
        cupFull = record.cupFull && hasCup;
        cupCond = record.cupCond;
        timerFillCup = record.timerFillCup;
        UpdateView();
    }

    protected override void Save(SBIWaterBarrel record)
    {
        record.timerWater = timerWater;
        record.hasCup = hasCup;
        record.cupFull = cupFull;
        record.cupCond = cupCond;
        record.timerFillCup = timerFillCup;
    }

    void UpdateView()
    {
        for (var i = 0; i < WaterLevelObjects.Length; i++) WaterLevelObjects[i].Active = i + 1 == rain.Cups;
        cup?.Active = hasCup;
        cupWater?.Active = cupFull;
        waterParticle?.Active = timerFillCup > 0;
        waterBranch?.Active = timerFillCup <= 0;
    }
}
