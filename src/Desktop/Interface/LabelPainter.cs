using Quorin.Engine;
using SkiaSharp;

namespace Quorin.Desktop;

sealed class LabelPainter(SkiaFont font, SpritePainter sprites) : IDisposable
{
    readonly SKPaint paint = new() { IsAntialias = true };
    readonly SKMaskFilter blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 2.5f);

    public void Paint(SKCanvas canvas, Label label, float alpha)
    {
        var top = label.TextTop;
        foreach (var span in label.Layout.Spans)
        {
            var colour = span.Piece.Colour ?? label.Colour;
            if (span.Sprite is { } sprite) PaintSprite(canvas, span, sprite, top, colour, alpha);
            else PaintText(canvas, label, span, top, colour, alpha);
        }
    }

    public void Dispose()
    {
        paint.Dispose();
        blur.Dispose();
    }

    void PaintText(SKCanvas canvas, Label label, in TextSpan span, float top, Colour colour, float alpha)
    {
        if (font.Shape(span.Text, span.Size, label.Weight, span.Piece.IsItalic) is not { } glyphs) return;

        if (label.HasShadow)
        {
            paint.MaskFilter = blur;
            paint.Set(Colour.Black.WithAlpha(0.75f), alpha * colour.A);
            canvas.DrawText(glyphs, span.X, top + span.Y + 1.5f, paint);
            canvas.DrawText(glyphs, span.X, top + span.Y, paint);
            paint.MaskFilter = null;
        }
        paint.Set(colour, alpha);
        canvas.DrawText(glyphs, span.X, top + span.Y, paint);
    }

    void PaintSprite(SKCanvas canvas, in TextSpan span, Sprite sprite, float top, Colour colour, float alpha)
    {
        var height = span.Width / sprite.Aspect;
        var bottom = top + span.Y + span.Size * 0.22f;
        var rect = new SKRect(span.X, bottom - height, span.X + span.Width, bottom);
        var isOutline = sprite.Outline is not null;
        sprites.Paint(canvas, rect, sprite, span.Piece.IsTinted || isOutline ? colour : Colour.White, alpha);
    }
}
