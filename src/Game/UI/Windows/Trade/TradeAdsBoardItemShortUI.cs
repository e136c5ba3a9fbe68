namespace Quorin;

/// <summary>An item with the trader's opinion of it.</summary>
public class TradeAdsBoardItemShortUI : Component
{
    protected TradeMentionStatus status;
    protected ItemType itemType;

    public void Init(TradeMentionStatus status, ItemType itemType)
    {
        (this.status, this.itemType) = (status, itemType);
        UpdateView();
    }

    protected virtual void UpdateView()
    {
        var place = Get<Element>()!;
        place.Picture(null, "Icon").Spread(4).ShowItem(itemType);
        if (status == TradeMentionStatus.None) return;

        var mark = place.Picture(status == TradeMentionStatus.Positive ? Icons.Up : Icons.Down, "Mood").Sized(24, 24).Pin(Spot.BottomRight);
        mark.Tint = status == TradeMentionStatus.Positive ? Theme.Good : Theme.Bad;
    }
}
