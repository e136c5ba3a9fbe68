namespace Quorin;

/// <summary>Opens the cheat panel when developers press the key shown. A button would be useless: during play the mouse turns the head.</summary>
public sealed class CheatButton : Component
{
    const Key Shortcut = Key.F9;

    public SceneObject? button;

    public static CheatButton Add(Element screen)
    {
        var place = screen.Area("CheatButton").Fitting().Pin(Spot.TopLeft, 28, -150);
        place.Stacked(true, 10);
        place.KeyCap($"{Shortcut}");
        place.Label("Cheats/Title", Theme.SmallSize).HasShadow = true;
        place.Object.Active = false;
        return screen.Object.Add(new CheatButton { button = place.Object });
    }

    public void SetVisible(bool visible) => button.OrNull()?.Active = visible;

    public void Button_ToggleCheatPanel()
    {
        var panel = BaseUIManager.Instance.CheatPanel;
        if (Godmode.Instance is { godmode: true }) panel.OpenWindow();
        else panel.CloseWindow();
    }

    protected override void OnFrame()
    {
        if (button is { ActiveInScene: true } && Input.Down(Shortcut) && GameManager.Instance.GameState == GameState.InGame) Button_ToggleCheatPanel();
    }
}
