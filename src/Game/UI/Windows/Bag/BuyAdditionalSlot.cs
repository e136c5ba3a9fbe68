namespace Quorin;

/// <summary>The last cell of the bag: one more for pearls.</summary>
public sealed class BuyAdditionalSlot : Component
{
    static readonly ControlLook look = Theme.Slot with { Normal = Theme.Slot.Normal with { Fill = Colour.Hex("1A0F0950") } };

    public Button buyButton = null!;

    static BaseUIManager Ui => BaseUIManager.Instance;

    protected override void OnCreated()
    {
        buyButton = Get<Element>()!.Pressable(look, AskForPearls, "Buy").Spread();
        var plus = buyButton.Element.Picture(Icons.Plus, "Plus").Sized(38, 38).Pin(Spot.Centre);
        plus.Tint = Theme.TextMuted;
    }

    void AskForPearls()
    {
        var price = ShopManager.Instance.GetPrice_UnlockedSlot();
        WindowQuestion.Ask((yes, no) => Ui.BuyAdditionalSlotWindow.OpenWindow(price, yes, no), () => Buy(price));
    }

    static void Buy(int price)
    {
        var money = MoneyManager.Instance;
        if (!money.HasMoney(price))
        {
            InterfaceSound.Click();
            money.OfferPearls(price);
            return;
        }
        // The purse holds the number of cells too, so that one write takes the pearls and gives the cell.
        Player.Instance.Inventory.UnlockInventorySlot();
        ShopManager.Instance.OnBuy(ItemPackType.INVENTORY_SLOT_1, price);
        SaveLoadCustomizationManager.Instance?.SaveSafe();
        SaveLoadManager.Instance.SaveAll(true, false);
    }
}
