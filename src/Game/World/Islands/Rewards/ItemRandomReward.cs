namespace Quorin.Island;

/// <summary>An item of which somebody gets a random number.</summary>
public sealed record ItemRandomReward(BaseItem item, int minCount, int maxCount)
{
    public ItemReward Get() => new(item.itemType, item.icon, Random.Shared.BetweenInclusive(minCount, maxCount));
}
