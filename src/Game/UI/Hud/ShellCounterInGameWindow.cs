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

    protected override void Build(Element screen)
    {
        var board = screen.Box(Theme.Hud, "Shells").Fitting().Pin(Spot.TopRight, -28, -96);
        board.Stacked(true, 10, new Edges(16, 8));
        board.Picture(HudIcons.Shell, "Shell").Sized(34, 34).Tint = Theme.Cloth;
        board.Object.Add(new ShellPearlCounterUI { counterText = board.Text("0", 28) });
    }
}
