namespace Quorin;

/// <summary>What a trader pays more for, and what he hardly takes. A flyer carries it.</summary>
public sealed class TradeMentionData
{
    public List<ItemType> positiveTradeItems = [], negativeTradeItems = [];
}

public enum TradeMentionStatus { None, Positive, Negative }
