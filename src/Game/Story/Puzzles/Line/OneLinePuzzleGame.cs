namespace Quorin.UI.Windows.Puzzle.OneLine;

/// <summary>Chooses the figure that the player has to draw in one line.</summary>
public sealed class OneLinePuzzleGame : Component
{
    public required OneLinePuzzleWindow Window;
    public required float side;
    public int currentLevelIndex;
    public bool randomizeLevel = true;

    public OneLineLevel? Level { get; private set; }

    public void GeneratePuzzle()
    {
        if (randomizeLevel) currentLevelIndex = Random.Shared.Below(LineFigures.All.Length);
        Object.Clear(immediate: true);
        Level = Get<Element>()!.Area("Level").Spread().Object.Add(new OneLineLevel { window = Window });
        Level.Lay(LineFigures.All[currentLevelIndex], side);
        Level.NewGame();
        Level.SetSelectedIndex(0);
    }
}
