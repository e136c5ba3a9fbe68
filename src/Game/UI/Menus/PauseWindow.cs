namespace Quorin.UI.Windows;

/// <summary>The menu of a paused game.</summary>
public partial class PauseWindow : WindowPopup;
