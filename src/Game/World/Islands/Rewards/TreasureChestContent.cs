namespace Quorin.Island;

/// <summary>What chests of islands may hold. The third tier are blueprints, learned on the spot.</summary>
public sealed record TreasureChestContent(ItemRandomReward[] tierOneReward, ItemRandomReward[] tierTwoReward, ItemRandomReward[] tierThirdReward)
{
    public CustomizationItem[] customizations = [];
}
