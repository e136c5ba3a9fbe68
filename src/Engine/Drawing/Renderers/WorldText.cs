namespace Quorin.Engine;

/// <summary>A line of text that stands in the world: name tags, signs, lift displays.</summary>
public sealed class WorldText : SpriteRenderer
{
    const float PixelsHigh = 64;

    string text = "";

    public WorldText() => Material = FlatMaterials.Sign;

    /// <summary>Set once by the program; without one, texts keep their words but show nothing.</summary>
    public static ITextPainter? Painter { get; set; }

    public string Text
    {
        get => text;
        set
        {
            if (text == value) return;

            text = value;
            Repaint();
        }
    }

    /// <summary>The height of the line in metres.</summary>
    public float Height
    {
        get => Size.Y;
        set => Size = new(Size.X * value / Size.Y, value);
    }

    void Repaint()
    {
        if (text.Length == 0 || Painter is null)
        {
            Picture = null;
            return;
        }
        var pixels = Painter.Paint(text, PixelsHigh, out var width, out var height);
        Picture = new(width, height, pixels, text);
        Size = new(Size.Y * width / height, Size.Y);
    }
}
