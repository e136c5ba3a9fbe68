namespace Quorin;

public partial class AdsBoardWindow : WindowPopup;
public partial class RateUsPopup : PopupWindow;
public partial class RateUsSuccessful : PopupWindow;
public partial class ChristmasRouteListWindow : PopupWindow;
public partial class DailyBonusWindow : WindowPopup;
