namespace Quorin.UI.Windows;

/// <summary>The main menu.</summary>
public partial class MainMenuWindow : WindowPopup;
