namespace Quorin.UI.Windows;

/// <summary>Sells creative games for pearls, once and for all.</summary>
public class BuyCreativeModeWindow : PopupWindow
{
    public Label buyText = null!;

    /// <summary>The store is giving out the pearls that were missing here.</summary>
    bool awaitsPearls;

    public int GetPrice() => MoneyManager.Instance.GetItemsPack(ItemPackType.UNLOCK_CREATIVE)!.Price;

    public override void Button_Yes()
    {
        if (IsDoublePress()) return;

        var price = GetPrice();
        if (!MoneyManager.Instance.HasMoney(price))
        {
            CloseWindow();
            awaitsPearls = MoneyManager.Instance.GetPreferedProductId(price) != "";
            MoneyManager.Instance.OfferPearls(price);
            return;
        }
        AudioManager.Instance.PlayPurchase();
        MoneyManager.Instance.Buy(new(GameManager.CreativeMode, []), price);
        TopMessagingInfoController.Instance?.ShowMessage_Shop_ClaimPearl(price);
        RaroZuzizorar.Instance?.ReportCreativeUnlocked();
        CloseWindow();
        BaseUIManager.Instance.newGameConfigWindow.OnCreativeUnlocked();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        MoneyManager.OnBoughtPackEvent += OnBoughtPack;
        Platform.Store.Failed += OnNoPearls;
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        MoneyManager.OnBoughtPackEvent -= OnBoughtPack;
        Platform.Store.Failed -= OnNoPearls;
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        buyText.SetKey("BuyCreativeWindow/Button/Buy", GetPrice());
        SelectFirst(_defaultSelectable);
    }

    protected override void Build(Element screen)
    {
        base.Build(screen);
        buyText = _defaultSelectable!.Object.InChildren<Label>(inactive: true)!;
    }

    void OnBoughtPack(string product)
    {
        if (awaitsPearls) OpenWindow();
        awaitsPearls = false;
    }

    void OnNoPearls(string product, string reason) => awaitsPearls = false;
}
