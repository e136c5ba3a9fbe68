namespace Quorin.UI.Windows.Puzzle.Jigsaw;

/// <summary>A round picture in pieces, the innermost first.</summary>
public sealed class JigsawPuzzle(Func<Vector2, Vector3> colourAt, int rings)
{
    /// <summary>Painted when it is first seen, and then kept.</summary>
    public Sprite[] sprites => field ??= [.. Enumerable.Range(0, rings).Select(ring => RingPainting.Ring(colourAt, ring, rings))];
}
