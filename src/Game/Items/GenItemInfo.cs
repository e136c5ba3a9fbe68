namespace Quorin;

/// <summary>A random loot set: one slot a row, with a count between the bounds.</summary>
public sealed record GenItemInfo(params ItemsGenInfo[] ItemsGenInfos);

public sealed record ItemsGenInfo(ItemType itemType, int minCount, int maxCount);
