namespace Quorin.UI.Windows;

public sealed class BuyAdditionalSlotWindow : PricePopupWindow
{
    protected override string PriceKey => "Buttons/BuyForPearls";
}
