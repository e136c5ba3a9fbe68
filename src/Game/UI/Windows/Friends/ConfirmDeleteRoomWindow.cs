namespace Quorin.UI.Windows;

/// <summary>Asks before a friend or a game is taken off its list.</summary>
public sealed class ConfirmDeleteRoomWindow : PopupWindow;
