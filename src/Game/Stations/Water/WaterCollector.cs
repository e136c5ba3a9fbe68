namespace Quorin;

public sealed class WaterCollector : Component, IStation<SBIWaterCollector>
{
    public SceneObject? buildBlockerTrigger;
    public float timerWater;

    SceneObject? IStation<SBIWaterCollector>.BuildBlocker => buildBlockerTrigger;

    public void Reset() => Load(new());
    public void Load(SBIWaterCollector record) => timerWater = record.timerWater;
    public void Save(SBIWaterCollector record) => record.timerWater = timerWater;
}
