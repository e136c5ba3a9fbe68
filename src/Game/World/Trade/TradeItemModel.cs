namespace Quorin.AI.Transport;

/// <summary>One offer: so many of an item for one price, on one place.</summary>
public sealed class TradeItemModel
{
    public ItemType itemType;

    /// <summary>For all of them together, in shell pearls.</summary>
    public int price;
    public int count;
    public int indexPlace;

    /// <summary>What the item remembers about itself.</summary>
    public string data = "";
}
