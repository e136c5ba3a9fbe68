namespace Quorin;

public partial class ServerListWindow : WindowPopup
{
    /// <summary>Chosen by the player; empty for the nearest.</summary>
    public static string fixedRegion = "";
}

public partial class ChatManagerUI : WindowPopup;
public partial class ConfirmDeleteRoomWindow : PopupWindow;
public partial class SendConnectionRequestPopup : PopupWindow;
public partial class ConnectionRequestPopup : PopupWindow;
public partial class ConnectionRejectedPopup : PopupWindow;
public partial class RequestHasBeenSentPopup : PopupWindow;
public partial class InviteRequestPopup : PopupWindow;
