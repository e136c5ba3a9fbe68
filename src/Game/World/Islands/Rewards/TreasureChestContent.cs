namespace Quorin.Island;

/// <summary>What chests of islands may hold. The third tier consists of blueprints, which the player learns at once.</summary>
public sealed record TreasureChestContent(ItemRandomReward[] tierOneReward, ItemRandomReward[] tierTwoReward, ItemRandomReward[] tierThirdReward)
{
    public CustomizationItem[] customizations = [];
}
