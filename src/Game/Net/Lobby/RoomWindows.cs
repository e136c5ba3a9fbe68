namespace Quorin;

public class ServerListWindow : WindowPopup
{
    /// <summary>Chosen by the player; empty for the nearest.</summary>
    public static string fixedRegion = "";
}

public class ChatManagerUI : WindowPopup;
public class ConfirmDeleteRoomWindow : PopupWindow;
public class SendConnectionRequestPopup : PopupWindow;
public class ConnectionRequestPopup : PopupWindow;
public class ConnectionRejectedPopup : PopupWindow;
public class RequestHasBeenSentPopup : PopupWindow;
public class InviteRequestPopup : PopupWindow;
