namespace Quorin;

/// <summary>An item with its name, on the trader's board.</summary>
public sealed class TradeAdsBoardItemUI : TradeAdsBoardItemShortUI
{
    protected override void UpdateView()
    {
        var row = Get<Element>()!;
        var hollow = row.Box(InfoLook.Hollow, "Hollow").Wide(84);
        hollow.Picture(null, "Icon").Spread(8).ShowItem(itemType);
        row.InkKey(ItemTable.Get(itemType).localizedKey, 23, FontWeight.SemiBold).Growing().Fitting(false, false);
    }
}
