namespace Quorin.UI.Windows;

/// <summary>Sells creative games for pearls, once and for all.</summary>
public class BuyCreativeModeWindow : PopupWindow
{
    const int Price = 200;

    public Label buyText = null!;

    public int GetPrice() => Price;

    public override void Button_Yes()
    {
        if (!MoneyManager.Instance.HasMoney(Price))
        {
            CloseWindow();
            MoneyManager.Instance.OfferPearls(Price);
            return;
        }
        AudioManager.Instance.Play("event:/buy");
        MoneyManager.Instance.Buy(new(GameManager.CreativeMode, []), Price);
        CloseWindow();
    }

    protected override void OnOpen()
    {
        base.OnOpen();
        SelectFirst(_defaultSelectable);
    }

    protected override void Build(Element screen)
    {
        base.Build(screen);
        buyText = _defaultSelectable!.Object.InChildren<Label>(inactive: true)!;
        buyText.SetKey("BuyCreativeWindow/Button/Buy", Price);
    }
}
