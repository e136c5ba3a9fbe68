namespace Quorin.UI.Windows;

/// <summary>The HUD.</summary>
public partial class InGameWindow : WindowPopup;
