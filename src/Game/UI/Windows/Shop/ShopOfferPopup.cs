namespace Quorin.UI.Windows;

/// <summary>Recommends a pack of the shop.</summary>
public sealed class ShopOfferPopup : PopupWindow
{
    Label reason = null!;
    Element things = null!;

    public void OpenWindow(ItemsPack pack, Action ok, Action cancel)
    {
        reason.Key = $"Popup/ShopOfferPopup/{pack.itemPackType}";
        things.Object.Clear();
        things.Space();
        foreach (var item in pack.PackItems)
        {
            var place = things.Area("Thing").Wide(110);
            place.Picture(null).Sized(100, 100).Pin(Spot.Top).ShowItem(item.ItemType);
            var count = place.Text($"{item.count}", 26).Pin(Spot.Bottom);
            (count.Weight, count.Wraps) = (FontWeight.Bold, false);
        }
        things.Space();
        OpenWindow(ok, cancel);
    }

    protected override void BuildBody(Element body)
    {
        reason = body.Text("");
        reason.Colour = Theme.TextMuted;
        things = body.Row(12, 136);
    }
}
