namespace Quorin.UI.Windows;

public sealed class UnlockSaveSlotWindow : PricePopupWindow
{
    protected override string PriceKey => "UnlockSlotAccept/Ok/Title";
}
