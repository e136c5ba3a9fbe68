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

    GameState gameState;

    /// <summary>Play has started in the current scene, in a new world or not.</summary>
    public static event StartNewGameHandler? StartedNewGame;
    public static event PauseStateHandler? GamePauseChanged;
    public static event ChangeStateHandler? GameStateChanged;

    /// <summary>Setting it is silent: no event, no window. <see cref="ChangeState"/> does both.</summary>
    public GameState GameState
    {
        get => gameState;
        set => gameState = value;
    }

    public bool InGame => gameState is not (GameState.None or GameState.MainMenu or GameState.DialogWindow
        or GameState.NewGameConfig or GameState.SelectSlotSave or GameState.Pause);

    public bool IsBlockedGame => gameState != GameState.InGame;

    public void ChangeState(GameState nextState)
    {
        if (nextState == gameState) return;

        GameState = nextState;
        GameStateChanged?.Invoke(nextState);
    }

    public void NotifyAll_StartedGame() => StartedNewGame?.Invoke();
    public void PauseGame() => GamePauseChanged?.Invoke(true);
    public void ResumeGame() => GamePauseChanged?.Invoke(false);
}
