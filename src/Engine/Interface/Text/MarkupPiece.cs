namespace Quorin.Engine;

/// <summary>Text of one style, or a small picture in the line.</summary>
/// <param name="Text">Empty for a picture.</param>
/// <param name="Colour">Null: the colour of the label.</param>
/// <param name="Size">Null: the size of the label.</param>
/// <param name="IsTinted">The picture takes the colour of the text.</param>
public readonly record struct MarkupPiece(string Text, Colour? Colour = null, float? Size = null, bool IsItalic = false, Sprite? Sprite = null, bool IsTinted = false);
