namespace Quorin;

/// <summary>Things for one place of one body, or an outfit that belongs together.</summary>
public sealed class CategoryData
{
    public CategoryTypeUI type;
    public string localizedKeyName = "";
    public SexPlayerType sexPlayerType;
    public bool isSkinSet;
    public int orderUI;
    public EventAccessType eventAccessType;

    /// <summary>Files and messages tell them by their place in this list.</summary>
    public CustomizationItem[] items = [];

    public void SortByPriceDesc() => items = [.. items.OrderByDescending(static item => item.price)];
    public void SortByPriceAsc() => items = [.. items.OrderBy(static item => item.price)];
}
