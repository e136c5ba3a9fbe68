namespace Quorin.UI.Windows;

/// <summary>The host of a known game does not answer.</summary>
public sealed class GameIsOfflineWindow : PopupWindow
{
    public string RoomName = "";

    public void Init(string roomName)
    {
        RoomName = roomName;
        OpenWindow(Button_TryAgain, Button_Close);
    }

    void Button_TryAgain()
    {
        InterfaceSound.Click();
        LobbyController.Instance.JoinRoom(RoomName, () => Init(RoomName));
    }

    static void Button_Close()
    {
        InterfaceSound.Click();
        LobbyController.Instance.Disconnect(WithoutRecconect: false, inOnceBlockOnDisconnected: false);
    }
}
