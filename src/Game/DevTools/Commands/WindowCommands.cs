using Quorin.UI.Windows;

namespace Quorin;

/// <summary>Shows any window without playing up to it, for pictures.</summary>
static class WindowCommands
{
    [ConsoleCommand("window", "shows a window alone by its name, for example: window NotEnoughShellWindow; without one, closes all but the menu or the HUD")]
    static void Show(string name = "")
    {
        var windows = Scene.All<WindowPopup>(inactive: true);
        foreach (var window in windows.Where(static window => window is { isOpen: true } and not (MainMenuWindow or InGameWindow))) window.CloseWindow();
        if (name == "") return;

        var wanted = windows.FirstOrDefault(window => window.Object.Name == name || window is PopupWindow popup && popup.texts == name)
            ?? throw new ArgumentException($"There is no window \"{name}\".");
        if (wanted is PopupWindow popup) popup.OpenWindow(null, null);
        else if (wanted is HonoursWindow honours) honours.OpenWindow(Scene.Find<DesktopSocialManager>()!);
        else wanted.OpenWindow();
    }

    [ConsoleCommand("state", "brings the game into a state, with its window, for example: state SettingsGame")]
    static void Enter(GameState state) => GameManager.Instance.ChangeState(state);

    [ConsoleCommand("settings", "opens a page of the settings: Common, Graphic or Inputs")]
    static void Settings(SettingsWindow.SettingsPage page)
    {
        Enter(GameState.SettingsGame);
        BaseUIManager.Instance.SettingsWindow.OpenWindow();
        BaseUIManager.Instance.SettingsWindow.settingsPageData.First(data => data.page == page).toggle.IsOn = true;
    }

    [ConsoleCommand("language", "shows all texts in a language, for example: language ru")]
    static void Speak(string code) => LocalizationManager.Instance.SetLanguage(code);
}
