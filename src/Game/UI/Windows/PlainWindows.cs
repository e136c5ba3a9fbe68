namespace Quorin.UI.Windows;

// Questions without a rule of their own.

public class DamagableSavedGameWindow : PopupWindow;
public class DestroyBuildingConfirmWindow : PopupWindow;
public class NewGameAcceptWindow : PopupWindow;
public class NotEnoughShellWindow : PopupWindow;
