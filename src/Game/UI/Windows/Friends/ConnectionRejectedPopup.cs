namespace Quorin.UI.Windows;

/// <summary>The owner said no, or nothing.</summary>
public sealed class ConnectionRejectedPopup : PopupWindow
{
    string playerId = "", roomName = "", myPlayerName = "";

    public void Init(string owner, string room, string ownNickName)
    {
        (playerId, roomName, myPlayerName) = (owner, room, ownNickName);
        OpenWindow(Button_TryAgain, InterfaceSound.Click);
    }

    /// <summary>Perhaps the door is open by now. If not, the owner is asked once more.</summary>
    void Button_TryAgain()
    {
        InterfaceSound.Click();
        LobbyController.Instance.JoinRoom(roomName, () => RequestHasBeenSentPopup.Ask(playerId, roomName, myPlayerName));
    }
}
