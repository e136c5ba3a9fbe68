namespace Quorin;

/// <summary>Sells packs for pearls.</summary>
public class ShopWindow : WindowPopup
{
    public enum ShopPage { None, Perls, Items, ActiveOfferTemporary, ExchangePearls }

    public void OpenWindow(ShopPage page) => OpenWindow();
}
