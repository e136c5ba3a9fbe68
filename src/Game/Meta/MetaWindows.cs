namespace Quorin;

public class RateUsPopup : PopupWindow;
public class RateUsSuccessful : PopupWindow;
public class ChristmasRouteListWindow : PopupWindow;
public class DailyBonusWindow : WindowPopup;
