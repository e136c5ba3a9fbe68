namespace Quorin.UI.Windows;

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
