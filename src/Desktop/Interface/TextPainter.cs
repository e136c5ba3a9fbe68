using Quorin.Engine;
using SkiaSharp;

namespace Quorin.Desktop;

/// <summary>Text as a picture, for signs and names in the world.</summary>
public sealed class TextPainter(SkiaFont font) : ITextPainter
{
    const int Margin = 2;

    public byte[] Paint(string text, float size, out int width, out int height)
    {
        var layout = new TextLayout([new(text)], new(size, FontWeight.SemiBold, TextAlign.Left, Wraps: false, LineHeight: 1.25f), 0, font);
        width = (int)MathF.Ceiling(layout.Width) + 2 * Margin;
        height = (int)MathF.Ceiling(layout.Height);
        var pixels = new byte[width * height * 4];
        using var surface = SKSurface.Create(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var paint = new SKPaint { IsAntialias = true, Color = SKColors.White };
        foreach (var span in layout.Spans)
            if (font.Shape(span.Text, span.Size, FontWeight.SemiBold) is { } glyphs) surface.Canvas.DrawText(glyphs, span.X + Margin, span.Y, paint);
        surface.PeekPixels().GetPixelSpan().CopyTo(pixels);
        Whiten(pixels);
        return pixels;
    }

    /// <summary>Straight alpha: the colour stays white to the edge of each letter.</summary>
    static void Whiten(byte[] pixels)
    {
        for (var i = 0; i < pixels.Length; i += 4) pixels[i] = pixels[i + 1] = pixels[i + 2] = 255;
    }
}
