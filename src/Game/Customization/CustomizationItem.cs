namespace Quorin;

/// <summary>Something a player can wear, as the wardrobe sells it.</summary>
public sealed class CustomizationItem
{
    /// <summary>The same for both bodies, so that it is owned for both.</summary>
    public string id = "";

    /// <summary>In pearls, or in doubloons.</summary>
    public int price;
    public bool isPvPCurrency;

    /// <summary>As a part of its set.</summary>
    public int priceInComplect;

    /// <summary>In shells, on a mannequin of a trader.</summary>
    public int priceShellPearl;

    /// <summary>Nothing worn in that place.</summary>
    public bool isNone;

    /// <summary>It also changes what is seen of the hands, and of the hook in them.</summary>
    public bool canChangeHandView;
    public EventAccessType eventAccessType;

    /// <summary>What there is no room for beside it.</summary>
    public CustomizationItem[] excludeItems = [];

    internal Garment? garment;

    public bool IsFree() => price < 1;
    public int GetPrice() => price;
    public int GetPriceInComplect() => priceInComplect;
    public int GetPriceShellPearl() => priceShellPearl;
    public IReadOnlyList<CustomizationItem> GetExcludeItems() => excludeItems;

    /// <summary>The places of a body it takes.</summary>
    internal IEnumerable<string> Places(CategoryTypeUI category) => garment is null ? [category.ToString()] : [garment.Slot, .. garment.Covers];
}
