namespace Quorin;

public partial class ServerListWindow : WindowPopup;
public partial class ChatManagerUI : WindowPopup;
public partial class ConnectGameWindow : WindowPopup;
public partial class ConfirmDeleteRoomWindow : PopupWindow;
public partial class GameIsOfflineWindow : PopupWindow;
public partial class GameNotFoundWindow : PopupWindow;
public partial class SendConnectionRequestPopup : PopupWindow;
public partial class ConnectionRequestPopup : PopupWindow;
public partial class ConnectionRejectedPopup : PopupWindow;
public partial class RequestHasBeenSentPopup : PopupWindow;
public partial class InviteRequestPopup : PopupWindow;
