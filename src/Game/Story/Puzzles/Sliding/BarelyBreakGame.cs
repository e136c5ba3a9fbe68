namespace Quorin.UI.Windows.Puzzle.BarelyBreak;

/// <summary>Numbered tiles and one gap: a tile beside the gap slides into it, until all stand in order.</summary>
public sealed class BarelyBreakGame : Component
{
    const int Empty = -1;
    const float SlideSeconds = 0.13f;

    public required BarelyBreakPuzzleWindow window;
    public required float boardSide;
    public int sizeX = 3, sizeY = 3;
    public float padding = 15, margin = 10;

    /// <summary>First the column, then the row; the gap holds nothing.</summary>
    public BarelyBlock?[,] gamefield = new BarelyBlock?[0, 0];

    Vector2 cellSize;

    int Cells => sizeX * sizeY;

    public void GeneratePuzzle()
    {
        Object.Clear(immediate: true);
        GridInitialize();
        CreateGameField(Shuffled());
        SelectFirstBlock();
    }

    /// <summary>Whether the numbers, in reading order, can be slid into order with the gap in the last cell.</summary>
    public bool CalculateCompletion(IReadOnlyList<int> numbers)
    {
        var inversions = 0;
        for (var i = 0; i < numbers.Count; i++)
            for (var later = i + 1; later < numbers.Count; later++)
                if (numbers[i] != Empty && numbers[later] != Empty && numbers[later] < numbers[i]) inversions++;
        if (sizeX % 2 == 1) return inversions % 2 == 0;

        var rowOfGap = numbers.ToList().IndexOf(Empty) / sizeX + 1;
        return (inversions + rowOfGap) % 2 == sizeY % 2;
    }

    public void SelectFirstBlock() => window.Begin(InReadingOrder().First(static block => block is not null)!.Button);

    public void ClickAction(BarelyBlock block)
    {
        var (x, y) = FindCoordBlock(block);
        if (!window.TakesMoves || x < 0 || GapBeside(x, y) is not { } gap) return;

        gamefield[gap.X, gap.Y] = block;
        gamefield[x, y] = null;
        Tween.Shift(block.Get<Element>()!, PlaceOf(gap.X, gap.Y), SlideSeconds).Unscaled();
        AudioManager.Instance?.Play("event:/Environment/env_slidelock_slide");
        ShowWhatLiesRight();
        if (IsForwardOrderFinish()) window.OnFinishGame();
    }

    public (int X, int Y) FindCoordBlock(BarelyBlock block)
    {
        var cell = InReadingOrder().ToList().IndexOf(block);
        return cell < 0 ? (-1, -1) : (cell % sizeX, cell / sizeX);
    }

    public bool IsForwardOrderFinish() => InReadingOrder().Index().All(cell => cell.Index == Cells - 1 ? cell.Item is null : cell.Item?.GetNumber() == cell.Index);

    void GridInitialize() => cellSize = new((boardSide - 2 * padding) / sizeX, (boardSide - 2 * padding) / sizeY);

    /// <summary>A board that can be solved, and is not solved already.</summary>
    int[] Shuffled()
    {
        var numbers = Enumerable.Range(0, Cells).ToArray();
        do
        {
            for (var i = Cells - 1; i > 0; i--)
            {
                var other = Random.Shared.Below(i + 1);
                (numbers[i], numbers[other]) = (numbers[other], numbers[i]);
            }
            var board = numbers.Select(number => number == Cells - 1 ? Empty : number).ToArray();
            // One swap of two tiles turns a hopeless board into a good one.
            if (!CalculateCompletion(board)) SwapFirstTwo(board);
            if (!board.SequenceEqual([.. Enumerable.Range(0, Cells - 1), Empty])) return board;
        }
        while (true);
    }

    static void SwapFirstTwo(int[] board)
    {
        var first = board[0] == Empty ? 1 : 0;
        var second = board[first + 1] == Empty ? first + 2 : first + 1;
        (board[first], board[second]) = (board[second], board[first]);
    }

    void CreateGameField(int[] numbers)
    {
        gamefield = new BarelyBlock?[sizeX, sizeY];
        foreach (var (cell, number) in numbers.Index())
        {
            if (number == Empty) continue;

            var (x, y) = (cell % sizeX, cell / sizeX);
            var at = PlaceOf(x, y);
            var button = Get<Element>()!.PlainButton("", name: "Tile").Sized(cellSize.X - margin, cellSize.Y - margin).Pin(Spot.TopLeft, at.X, at.Y);
            var label = button.Object.InChildren<Label>(inactive: true)!;
            (label.TextSize, label.Weight) = (84, FontWeight.Bold);
            var block = button.Object.Add<BarelyBlock>();
            block.Init(number, ClickAction);
            gamefield[x, y] = block;
        }
        ShowWhatLiesRight();
    }

    void ShowWhatLiesRight()
    {
        foreach (var (cell, block) in InReadingOrder().Index()) block?.Button.Highlight(block.GetNumber() == cell);
    }

    Vector2 PlaceOf(int x, int y) => new(padding + margin / 2 + cellSize.X * x, -padding - margin / 2 - cellSize.Y * y);

    (int X, int Y)? GapBeside(int x, int y)
    {
        foreach (var (nextX, nextY) in new[] { (x - 1, y), (x + 1, y), (x, y - 1), (x, y + 1) })
            if (nextX >= 0 && nextX < sizeX && nextY >= 0 && nextY < sizeY && gamefield[nextX, nextY] is null) return (nextX, nextY);
        return null;
    }

    IEnumerable<BarelyBlock?> InReadingOrder()
    {
        for (var y = 0; y < sizeY; y++)
            for (var x = 0; x < sizeX; x++) yield return gamefield[x, y];
    }
}
