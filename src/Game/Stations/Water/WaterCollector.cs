namespace Quorin;

/// <summary>An open tub for rain.</summary>
public sealed class WaterCollector : Component, IStation<SBIWaterCollector>
{
    public SceneObject? buildBlockerTrigger;
    public SceneObject[] WaterLevelObjects = [];

    readonly RainWater rain;

    public WaterCollector() => rain = new(this, speedWaterFill: 1);

    public float timerWater { get => rain.Held; set => rain.Held = value; }

    SceneObject? IStation<SBIWaterCollector>.BuildBlocker => buildBlockerTrigger;

    public bool CanTakeWater() => rain.CanTakeWater();

    public void TakeWater()
    {
        rain.TakeCup();
        UpdateViewWaterLevel();
    }

    public void Reset() => Load(new());

    public void Load(SBIWaterCollector record)
    {
        timerWater = RainWater.Checked(record.timerWater);
        UpdateViewWaterLevel();
    }

    public void Save(SBIWaterCollector record) => record.timerWater = timerWater;

    protected override void OnFrame()
    {
        if (GameManager.IsWorldWatched && rain.Collect(Time.Delta)) UpdateViewWaterLevel();
    }

    void UpdateViewWaterLevel()
    {
        for (var i = 0; i < WaterLevelObjects.Length; i++) WaterLevelObjects[i].Active = i < rain.Cups;
    }
}
