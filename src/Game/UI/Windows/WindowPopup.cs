namespace Quorin.UI.Windows;

/// <summary>The base of every window.</summary>
public partial class WindowPopup : Component;
