namespace Quorin.UI.Windows;

/// <summary>The hotbar.</summary>
public partial class BottomPanelWindow : WindowPopup
{
    public void NextFilledSlot() { }
    public void UpdateViewAllSlots() { }
}
