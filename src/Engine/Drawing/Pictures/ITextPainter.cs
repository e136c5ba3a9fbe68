namespace Quorin.Engine;

/// <summary>Paints lines of text for signs and labels that stand in the world.</summary>
public interface ITextPainter
{
    /// <summary>White glyphs on a clear ground, RGBA, top row first. <paramref name="size"/> is the height of a line in pixels.</summary>
    byte[] Paint(string text, float size, out int width, out int height);
}
