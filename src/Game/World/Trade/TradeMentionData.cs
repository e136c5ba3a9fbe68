namespace Quorin;

/// <summary>What a trader pays more for, and what he hardly takes. A flyer carries it.</summary>
public sealed class TradeMentionData
{
    public List<ItemType> positiveTradeItems = [], negativeTradeItems = [];

    public bool IsEmpty() => positiveTradeItems is not { Count: > 0 } && negativeTradeItems is not { Count: > 0 };

    public void CopyFrom(TradeMentionData? from)
    {
        if (from is null) return;

        positiveTradeItems = [.. from.positiveTradeItems ?? []];
        negativeTradeItems = [.. from.negativeTradeItems ?? []];
    }

    public static TradeMentionData CopyOf(TradeMentionData? from)
    {
        var copy = new TradeMentionData();
        copy.CopyFrom(from);
        return copy;
    }
}

public enum TradeMentionStatus { None, Positive, Negative }
