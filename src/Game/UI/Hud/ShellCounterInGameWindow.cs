namespace Quorin.UI.Windows;

/// <summary>Shows the shell pearls while somebody stands on the trading raft.</summary>
public sealed class ShellCounterInGameWindow : WindowPopup
{
    public bool canShow;

    public void UpdateView(GameState state)
    {
        if (canShow && state is (GameState.InGame or GameState.CheatPanel)) OpenWindow();
        else CloseWindow();
    }

    public void OnTradeRaftCountPlayersChanged(int count)
    {
        canShow = count > 0;
        UpdateView(GameManager.Instance.GameState);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        WelcomeRaftTrigger.OnChangePlayersTradeRaft += OnTradeRaftCountPlayersChanged;
        GameManager.GameStateChanged += UpdateView;
    }

    protected override void OnDisabled()
    {
        WelcomeRaftTrigger.OnChangePlayersTradeRaft -= OnTradeRaftCountPlayersChanged;
        GameManager.GameStateChanged -= UpdateView;
        base.OnDisabled();
    }

    protected override void Build(Element screen) => screen.Purse(Currency.Shells, new ShellPearlCounterUI()).Pin(Spot.TopRight, -28, -122);
}
