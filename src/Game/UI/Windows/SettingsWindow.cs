namespace Quorin.UI.Windows;

/// <summary>The settings.</summary>
public partial class SettingsWindow : WindowPopup;
