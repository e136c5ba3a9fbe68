namespace Quorin;

public class AdsBoardWindow : WindowPopup;
public class RateUsPopup : PopupWindow;
public class RateUsSuccessful : PopupWindow;
public class ChristmasRouteListWindow : PopupWindow;
public class DailyBonusWindow : WindowPopup;
