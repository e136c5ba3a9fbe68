namespace Quorin.UI;

/// <summary>The purse in the corner of a menu.</summary>
public static class PearlCounter
{
    /// <summary>Leads to the shop's pearls, where there is a shop.</summary>
    public static PearlCounterUI Pearls(this Element parent)
    {
        var pill = parent.Pressable(MenuLook.Entry, name: "Pearls").Fitting(height: false).High(54);
        pill.Element.Stacked(true, 12, new Edges(20, 10));
        pill.Element.Picture(MenuIcons.Pearl).Wide(28).Tint = Theme.Cloth;
        var balance = pill.Element.Text("0");
        (balance.Weight, balance.Wraps) = (FontWeight.Bold, false);

        var counter = pill.Object.Add(new PearlCounterUI { counterText = balance });
        counter.SetClickAction(OpenShop);
        pill.Clicked = counter.OnClick;
        pill.IsSkippedByFocus = true;
        return counter;
    }

    static void OpenShop()
    {
        InterfaceSound.Click();
        var shop = BaseUIManager.Instance.shopWindow;
        if (shop.HasLook) shop.OpenWindow(ShopWindow.ShopPage.Perls);
    }
}
