namespace Quorin.Engine;

/// <summary>A run of text or a picture at its place in a label: X from the left, Y of the baseline from the top.</summary>
public readonly record struct TextSpan(MarkupPiece Piece, float Size, float X, float Y, float Width)
{
    public string Text => Piece.Text;
    public Sprite? Sprite => Piece.Sprite;
}
