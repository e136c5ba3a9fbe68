namespace Quorin.Engine;

/// <summary>A run of text or a picture. X counts from the left edge of the label, Y from the top of the whole text down to the baseline.</summary>
public readonly record struct TextSpan(MarkupPiece Piece, float Size, float X, float Y, float Width)
{
    public string Text => Piece.Text;
    public Sprite? Sprite => Piece.Sprite;
}
