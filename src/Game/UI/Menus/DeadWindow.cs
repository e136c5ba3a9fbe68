namespace Quorin.UI.Windows;

/// <summary>What a dead player can do.</summary>
public partial class DeadWindow : WindowPopup;
