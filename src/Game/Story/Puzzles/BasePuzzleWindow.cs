namespace Quorin.UI.Windows.Puzzle;

/// <summary>The lock of a chest that opens when its puzzle is solved.</summary>
public abstract class BasePuzzleWindow : WindowPopup
{
    Action? correctAction, closeAction;
    bool isSolved;

    protected PuzzleBoard Board { get; private set; } = null!;

    /// <summary>A solved lock is about to open, and a closed one is another chest's next time.</summary>
    public bool TakesMoves => isOpen && !isSolved;

    protected abstract string TitleKey { get; }
    protected abstract string TaskKey { get; }
    protected abstract float Side { get; }

    public virtual void OpenWindow(Action? correctSuccess, Action? close)
    {
        (correctAction, closeAction, isSolved) = (correctSuccess, close, false);
        OpenWindow();
    }

    public virtual void Button_CloseWindow() => CloseWindow();

    public void OnFinishGame()
    {
        if (!TakesMoves) return;

        isSolved = true;
        AudioManager.Instance?.Play("event:/Environment/env_codelock_success");
        Board.Solve(Open);
    }

    /// <summary>Where keys and gamepad begin.</summary>
    public void Begin(Selectable? first) => SelectFirst(first);

    protected override void Build(Element screen) => Board = PuzzleBoard.Add(screen, TitleKey, TaskKey, Side, Button_CloseWindow);

    protected override void OnFrame()
    {
        if (WantsBack()) Button_CloseWindow();
    }

    /// <summary>However it closes, the death of the player included, the chest must serve others again.</summary>
    protected override void OnClose()
    {
        Board.Reset();
        var close = closeAction;
        correctAction = closeAction = null;
        close?.Invoke();
    }

    void Open()
    {
        closeAction = null;
        correctAction?.Invoke();
        CloseWindow();
    }
}
