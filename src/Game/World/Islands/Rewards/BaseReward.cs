namespace Quorin.Island;

/// <summary>Something a player gets from a chest, a sock or a present, or as a daily gift.</summary>
public abstract class BaseReward
{
    public virtual void Double() { }
}

public sealed class ItemReward(ItemType itemType, Sprite icon, int count) : BaseReward
{
    public ItemType itemType = itemType;
    public Sprite icon = icon;
    public int count = count;

    public override void Double() => count *= 2;
}

public sealed class CurrencyReward(CurrencyType currencyType, int count) : BaseReward
{
    public CurrencyType currencyType = currencyType;
    public int count = count;

    public override void Double() => count *= 2;
}

/// <summary>More experience for a while. It cannot be doubled.</summary>
public sealed class ExpReward(int multiplier, int duration) : BaseReward
{
    public int multiplier = multiplier, duration = duration;
}
