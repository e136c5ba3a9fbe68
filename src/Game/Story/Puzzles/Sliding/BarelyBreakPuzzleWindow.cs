namespace Quorin.UI.Windows.Puzzle.BarelyBreak;

public sealed class BarelyBreakPuzzleWindow : BasePuzzleWindow
{
    public BarelyBreakGame puzzle = null!;

    protected override string TitleKey => "Puzzles/Sliding";
    protected override string TaskKey => "Puzzles/Sliding/Task";
    protected override float Side => 600;

    public override void OpenWindow(Action? correctSuccess, Action? close)
    {
        base.OpenWindow(correctSuccess, close);
        puzzle.GeneratePuzzle();
    }

    protected override void Build(Element screen)
    {
        base.Build(screen);
        puzzle = Board.Place.Object.Add(new BarelyBreakGame { window = this, boardSide = Side });
    }
}
