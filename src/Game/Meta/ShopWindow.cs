namespace Quorin;

/// <summary>Sells packs for pearls.</summary>
public partial class ShopWindow : WindowPopup
{
    public enum ShopPage { None, Perls, Items, ActiveOfferTemporary, ExchangePearls }

    public void OpenWindow(ShopPage page) => OpenWindow();
}
