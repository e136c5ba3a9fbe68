namespace Quorin;

/// <summary>What the trader pays for one piece: usually, when he does not want it, and when he does.</summary>
public sealed record TradeRaftMentionItem(ItemType Item, int neutralPrice, int negativePrice, int positivePrice);
