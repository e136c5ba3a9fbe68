namespace Quorin;

/// <summary>What is known about one kind of item.</summary>
public sealed class BaseItem
{
    /// <summary>Only items with this set are offered by the trading raft.</summary>
    public bool includeBuild = true;

    public required ItemType itemType;

    /// <summary>Key of the display name. Without one the kind's own name is shown.</summary>
    public string localizedKey = "";

    /// <summary>How many of the kind one slot holds.</summary>
    public int maxStack = 1;

    public bool canBuyTradeRaft;
    public TradeRaftInfo tradeInfo = TradeRaftInfo.None;

    public Sprite icon => ItemIcons.Of(itemType);

    public string GetLocalizedName() => localizedKey == "" ? itemType.ToString() : Texts.Get(localizedKey);

    public override string ToString() => itemType.ToString();

    /// <summary>How many the raft trader offers at once, and what he asks for each in shell pearls.</summary>
    public sealed record TradeRaftInfo(int minCount, int maxCount, int price, EventAccessType eventAccessType = EventAccessType.None)
    {
        public static readonly TradeRaftInfo None = new(0, 0, 0);
    }
}
