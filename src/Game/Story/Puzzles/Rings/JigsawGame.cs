namespace Quorin.UI.Windows.Puzzle.Jigsaw;

/// <summary>A picture cut into rings that were turned. A click turns a ring by a quarter; up and down choose a ring for keys and gamepad.</summary>
public sealed class JigsawGame : Selectable, IPointerClick, ISubmit, IMove, ISelect
{
    public required JigsawPuzzleWindow Window;

    /// <summary>From the innermost outwards.</summary>
    public required JigsawRing[] rings;
    public required JigsawPuzzle[] JigsawPuzzles;
    public int selectedRing;

    public void GeneratePuzzle()
    {
        var puzzle = JigsawPuzzles[Random.Shared.Below(JigsawPuzzles.Length)];
        foreach (var (ring, sprite) in rings.Zip(puzzle.sprites))
        {
            ring.SetSprite(sprite);
            ring.SetRandomRotation();
        }
        CheckFinish();
    }

    public JigsawRing? GetClickedRing(Vector2 localPosition) => Array.Find(rings, ring => ring.radius * ring.radius >= localPosition.LengthSquared());

    public void RotatePart(JigsawRing? clickedRing)
    {
        if (clickedRing is null || !Window.TakesMoves) return;

        clickedRing.Rotate();
        CheckFinish();
    }

    public void CheckFinish()
    {
        if (IsComplete()) Window.OnFinishGame();
    }

    public bool IsComplete() => rings.All(static ring => ring.Turns == 0);

    public void SelectNext() => Choose(Math.Min(selectedRing + 1, rings.Length - 1));
    public void SelectPrevious() => Choose(Math.Max(selectedRing - 1, 0));
    public void RotateSelected() => RotatePart(rings[selectedRing]);
    public void UpdateSelected() => Show(rings[selectedRing]);

    public void OnPointerClick(PointerEvent pointer) => RotatePart(RingAt(pointer.Position));
    public void OnSubmit() => RotateSelected();

    public void OnSelect()
    {
        if (Focus.IsByNavigation) UpdateSelected();
    }

    public bool OnMove(MoveDirection direction)
    {
        if (direction == MoveDirection.Up) SelectNext();
        else if (direction == MoveDirection.Down) SelectPrevious();
        else return false;
        return true;
    }

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!Focus.IsByNavigation) Show(RingAt(Pointer.Position));
    }

    void Choose(int ring)
    {
        if (!rings[ring].canRotate) return;

        selectedRing = ring;
        UpdateSelected();
    }

    void Show(JigsawRing? pointedAt)
    {
        foreach (var ring in rings)
            if (ring.Selected != (ring == pointedAt)) ring.Selected = ring == pointedAt;
    }

    JigsawRing? RingAt(Vector2 place) => GetClickedRing(Element.ToLocal(place) - Element.Rect.Size / 2);
}
