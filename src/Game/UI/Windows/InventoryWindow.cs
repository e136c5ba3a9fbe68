namespace Quorin.UI.Windows;

/// <summary>The bag.</summary>
public partial class InventoryWindow : WindowPopup;
