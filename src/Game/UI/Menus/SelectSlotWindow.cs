namespace Quorin.UI.Windows;

/// <summary>The choice of a saved game.</summary>
public partial class SelectSlotWindow : WindowPopup;
