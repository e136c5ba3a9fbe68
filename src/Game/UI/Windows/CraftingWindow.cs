namespace Quorin.UI.Windows;

/// <summary>Making items.</summary>
public partial class CraftingWindow : WindowPopup;
