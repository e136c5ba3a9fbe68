namespace Quorin.UI.Windows;

/// <summary>A question with two answers.</summary>
public partial class PopupWindow : WindowPopup;
