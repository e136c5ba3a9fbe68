namespace Quorin.InputSystem;

/// <summary>Decides which actions keys and gamepad can do in each state of the game, so that a window only sees its own.</summary>
public sealed class InputMapperGamepadSupport : Component
{
    const int Windows = 3;

    static readonly Dictionary<GameState, int[]> gameModeToMapCategory = new()
    {
        [GameState.None] = [3, 0, 2, 19],
        [GameState.MainMenu] = [3, 2],
        [GameState.InGame] = [0, 2, 19],
        [GameState.ChestInventory] = [3, 5, 2],
        [GameState.InventoryMenu] = [3, 5, 2],
        [GameState.CraftMenu] = [3, 14, 2],
        [GameState.BuildingMenu] = [3, 14, 2],
        [GameState.DialogWindow] = [3, 2],
        [GameState.Dead] = [3, 2],
        [GameState.Tutorial] = [3, 0, 2, 19],
        [GameState.Shop] = [3, 0, 2, 19],
        [GameState.CheatPanel] = [3, 0, 2, 19],
        [GameState.NewGameConfig] = [3, 16, 15, 2],
        [GameState.InGameCutscene] = [17, 19],
        [GameState.PreDead] = [3, 0, 2, 19],
        [GameState.SendBugReport] = [3, 0, 2, 19],
        [GameState.RenameChest] = [3, 2],
        [GameState.Talk] = [3, 2],
        [GameState.TradeTrasher] = [3, 5, 2],
        [GameState.SelectSlotSave] = [4, 16, 3, 2],
        [GameState.Pause] = [3, 2],
        [GameState.ChestCode] = [3, 2],
        [GameState.ChestPuzzle] = [3, 2],
        [GameState.GiftUser] = [3, 2],
        [GameState.ChooseRouteIsland] = [4, 3, 2],
        [GameState.ChestTreasureInventory] = [3, 5, 2],
        [GameState.TextChat] = [3, 2],
        [GameState.Customization] = [8, 3, 14, 2],
        [GameState.CustomizationColorPicker] = [9, 3, 14],
        [GameState.SettingsGame] = [3, 12, 14, 2],
        [GameState.RepaintMenu] = [9, 2],
    };

    GameState currentGameMode;

    public InputPlayer Player => Engine.Input.Player;

    public bool IsGamepadInput => Player.LastActive is { } last ? last == ControllerType.Joystick : Player.GamepadName is not null;

    public void SetGameState(GameState state)
    {
        currentGameMode = state;
        SetControllerMapsForCurrentGameMode();
    }

    /// <summary>Keyboard and mouse only ever gain maps: a window that opens by a key must close by it too.</summary>
    public void SetControllerMapsForCurrentGameMode()
    {
        if (IsGamepadInput) DisableAllMAps();
        foreach (var category in gameModeToMapCategory[currentGameMode]) Player.Switch(category, true);
    }

    public void DisableAllMAps() => Player.SwitchAll(false);
    public void EnableTutorialMap() => Player.Switch(Windows, true, ControllerType.Joystick);

    public void ResetKeyboard() => Player.ResetBindings();

    protected override void OnCreated()
    {
        Player.GamepadConnected += OnControllerConnected;
        OnControllerConnected();
    }

    protected override void OnDestroyed() => Player.GamepadConnected -= OnControllerConnected;

    void OnControllerConnected()
    {
        if (GameManager.Instance is { } game) SetGameState(game.GameState);
    }
}
