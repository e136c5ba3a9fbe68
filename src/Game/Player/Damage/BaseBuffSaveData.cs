namespace Quorin;

public class BaseBuffSaveData
{
    public bool active;
}

public sealed class PoisonBuffSaveData : BaseBuffSaveData
{
    public float duration, tick, damage;

    internal bool IsSound => float.IsFinite(duration + tick + damage) && duration > 0 && tick >= 0 && damage >= 0;
}
