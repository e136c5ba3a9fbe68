namespace Quorin.UI.Windows.Puzzle.OneLine;

public sealed class OneLinePuzzleWindow : BasePuzzleWindow
{
    public OneLinePuzzleGame puzzle = null!;

    protected override string TitleKey => "Puzzles/Line";
    protected override string TaskKey => "Puzzles/Line/Task";
    protected override float Side => 640;

    public override void OpenWindow(Action? correctSuccess, Action? close)
    {
        base.OpenWindow(correctSuccess, close);
        puzzle.GeneratePuzzle();
    }

    protected override void Build(Element screen)
    {
        base.Build(screen);
        puzzle = Board.Place.Object.Add(new OneLinePuzzleGame { Window = this, side = Side });
    }

    protected override void OnClose()
    {
        base.OnClose();
        puzzle.Level.OrNull()?.Stop();
    }
}
