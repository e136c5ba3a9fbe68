namespace Quorin.Engine;

/// <summary>Turns a text into a picture for the world.</summary>
public interface ITextPainter
{
    /// <summary>Rows from the top, four bytes a pixel, straight alpha. The size is that of the letters.</summary>
    /// <param name="widest">Where lines are broken; 0 for never.</param>
    byte[] Paint(string text, float size, TextGround ground, float widest, out int width, out int height);
}
