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

/// <summary>No game has the number that was typed.</summary>
public sealed class GameNotFoundWindow : PopupWindow
{
    public void Open() => OpenWindow(Button_CheckID, Button_Close);

    static void Button_CheckID()
    {
        InterfaceSound.Click();
        BaseUIManager.Instance.ConnectGameWindow.OpenWindow();
    }

    static void Button_Close() => BaseUIManager.Instance.MainMenuWindow.OpenWindow();
}
