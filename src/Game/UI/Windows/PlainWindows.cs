namespace Quorin.UI.Windows;

// Windows that do nothing but open and close.

public partial class BlackScreenWindow : WindowPopup;
public partial class ColorBrushWindow : WindowPopup;
public partial class QuestInfoWindow : WindowPopup;
public partial class SendBugReportWindow : WindowPopup;
public partial class TextInputWindow : PopupWindow;
public partial class TradeItemInfoWindow : WindowPopup;
public partial class TrasherInventoryWindow : WindowPopup;
public partial class TreasureChestInventoryWindow : WindowPopup;
public partial class ChooseRouteListWindow : WindowPopup;

// Questions without a rule of their own.

public partial class BuyAdditionalSlotWindow : PopupWindow;
public partial class BuyCreativeModeWindow : PopupWindow;
public partial class DamagableSavedGameWindow : PopupWindow;
public partial class DestroyBuildingConfirmWindow : PopupWindow;
public partial class NewGameAcceptWindow : PopupWindow;
public partial class NotEnoughShellWindow : PopupWindow;
public partial class ResetSettingsWindow : PopupWindow;
public partial class SupportWindow : PopupWindow;
public partial class UnlockSaveSlotWindow : PopupWindow;
