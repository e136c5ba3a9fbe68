namespace Quorin.UI.Windows;

/// <summary>A chest beside the bag.</summary>
public partial class ChestInventoryWindow : WindowPopup;
