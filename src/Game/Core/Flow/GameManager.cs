namespace Quorin;

/// <summary>Knows what the player is doing and switches it.</summary>
public partial class GameManager : SimpleSingleton<GameManager>
{
    public delegate void StartNewGameHandler();
    public delegate void PauseStateHandler(bool paused);
    public delegate void ChangeStateHandler(GameState state);

    /// <summary>An action in progress forbids another hotbar slot.</summary>
    public bool IsBlockedSwitchSlot;
    public bool IsCreativeMode;
    public bool WasInGame;
    public bool IsIsland;

    /// <summary>The camera rig behind menus.</summary>
    public MainMenuLookAtPoint MainMenuLookAtPoint = null!;
    public GameState gameState;
    public IntroCutscene introCutscene = null!;

    /// <summary>Play has started in the current scene, in a new world or not.</summary>
    public static event StartNewGameHandler? StartedNewGame;
    public static event PauseStateHandler? GamePauseChanged;
    public static event ChangeStateHandler? GameStateChanged;

    /// <summary>Setting it is silent: no event, no window. <see cref="ChangeState"/> does both.</summary>
    public GameState GameState
    {
        get => gameState;
        set
        {
            gameState = value;
            InputController.Instance?.OnChangeGameState(value);
        }
    }

    public bool InGame => gameState is not (GameState.None or GameState.MainMenu or GameState.DialogWindow
        or GameState.NewGameConfig or GameState.SelectSlotSave or GameState.Pause);

    public bool IsBlockedGame => gameState != GameState.InGame;
    public bool IsInfinityResources => Rules.StartingResources == StartingResources.Infinity;
    public bool CanInteract => Ui.buttonInteract.Active;

    public bool CanOpenBuildingMenu => Ui.buildingPlan.Active
        && !Ui.buttonEat.Object.Active && !Ui.buttonHeal.Object.Active && !Ui.buttonInteract.Active && !Ui.buttonSit.Active && !Ui.buttonSleep.Active;

    static BaseUIManager Ui => BaseUIManager.Instance;
    static GameConfig Rules => SaveLoadManager.Instance.GameConfig;

    public void ChangeState(GameState nextState)
    {
        if (nextState == gameState || LobbyController.IsPvPRoom && nextState is GameState.InventoryMenu or GameState.CraftMenu) return;

        GameState = nextState;
        GameStateChanged?.Invoke(nextState);
        if (nextState == GameState.MainMenu && IsIsland) LeaveIsland();
        else if (nextState == GameState.Shop) OpenShop();
        else WindowOf(nextState)?.OpenWindow();
    }

    public void NotifyAll_StartedGame() => StartedNewGame?.Invoke();

    WindowPopup? WindowOf(GameState state) => state switch
    {
        GameState.MainMenu => Ui.MainMenuWindow,
        GameState.InGame => Ui.InGameWindow,
        GameState.ChestInventory => Ui.ChestInventoryWindow,
        GameState.InventoryMenu => Ui.InventoryWindow,
        GameState.CraftMenu => Ui.CraftingWindow,
        GameState.BuildingMenu => Ui.BuildingWindow,
        GameState.Dead => LobbyController.IsPvPRoom ? Ui.PvPRespawnWindow : Ui.DeadWindow,
        GameState.NewGameConfig => Ui.newGameConfigWindow,
        GameState.SendBugReport => Ui.SendBugReportWindow,
        GameState.TradeTrasher => Ui.TrasherInventoryWindow,
        GameState.SelectSlotSave => Ui.SelectSlotWindow,
        GameState.Pause => Ui.PauseWindow,
        GameState.ChooseRouteIsland => Ui.RouteListWindow,
        GameState.TextChat => Ui.ChatManagerUI,
        GameState.RepaintMenu => Ui.ColorBrushWindow,
        _ => null,
    };

    static void LeaveIsland()
    {
        if (Net.InRoom) LobbyController.Instance.Disconnect(true, false);
        else SceneController.Instance.ForceIslandToSurvival();
    }

    static void OpenShop()
    {
        var hasOffers = SmartOfferItemsController.Instance is { } offers && offers.GetCountActive() > 0;
        Ui.shopWindow.OpenWindow(hasOffers ? ShopWindow.ShopPage.ActiveOfferTemporary : ShopWindow.ShopPage.Items);
    }
}
