namespace Quorin;

/// <summary>What eating an item changes; losses are negative.</summary>
public sealed record Saturability(ItemType ItemType, float Water = 0, float Food = 0, float Health = 0);
