namespace Quorin.UI.Windows;

/// <summary>Choosing what to build.</summary>
public partial class BuildingWindow : WindowPopup;
