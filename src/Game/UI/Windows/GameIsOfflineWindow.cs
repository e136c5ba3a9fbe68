namespace Quorin.UI.Windows;

/// <summary>Opens if the player couldn't join a game, probably because its host is offline.</summary>
public sealed class GameIsOfflineWindow : PopupWindow
{
    public string RoomName = "";

    string region = "";

    public void Init(string roomName, string roomRegion)
    {
        (RoomName, region) = (roomName, roomRegion);
        OpenWindow(Button_TryAgain, Button_Close);
    }

    void Button_TryAgain()
    {
        InterfaceSound.Click();
        // It may also have been the connection that failed.
        if (Net.State == NetState.InLobby) LobbyController.Instance.JoinRoom(RoomName, () => Init(RoomName, region));
        else LobbyController.Instance.ConnectAndJoinRoom(RoomName, region);
    }

    static void Button_Close()
    {
        InterfaceSound.Click();
        LobbyController.Instance.Disconnect(WithoutRecconect: false, inOnceBlockOnDisconnected: false);
    }
}
