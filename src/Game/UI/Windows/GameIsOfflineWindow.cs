namespace Quorin.UI.Windows;

/// <summary>The host of a known game does not answer.</summary>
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
