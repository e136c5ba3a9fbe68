namespace Quorin.UI.Windows;

/// <summary>The rules of a new world.</summary>
public partial class NewGameConfigWindow : WindowPopup;
