namespace Quorin.UI.Windows;

// Windows that do nothing but open and close.

public class SendBugReportWindow : WindowPopup;

// Questions without a rule of their own.

public class DamagableSavedGameWindow : PopupWindow;
public class DestroyBuildingConfirmWindow : PopupWindow;
public class NewGameAcceptWindow : PopupWindow;
public class NotEnoughShellWindow : PopupWindow;
public class SupportWindow : PopupWindow;
