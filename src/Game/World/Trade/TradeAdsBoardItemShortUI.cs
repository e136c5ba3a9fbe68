namespace Quorin;

/// <summary>An item with the trader's opinion of it.</summary>
public sealed class TradeAdsBoardItemShortUI : Component
{
    public void Init(TradeMentionStatus status, ItemType itemType)
    {
        var place = Get<Element>()!;
        place.Picture(null, "Icon").Spread(4).ShowItem(itemType);
        if (status == TradeMentionStatus.None) return;

        var mark = place.Picture(status == TradeMentionStatus.Positive ? Icons.Up : Icons.Down, "Mood").Sized(24, 24).Pin(Spot.BottomRight);
        mark.Tint = status == TradeMentionStatus.Positive ? Theme.Good : Theme.Bad;
    }
}
