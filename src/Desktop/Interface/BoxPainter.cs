using Quorin.Engine;
using SkiaSharp;

namespace Quorin.Desktop;

/// <summary>Paints boxes by their style, from the shadow up to the rim.</summary>
sealed class BoxPainter : IDisposable
{
    const float HollowDepth = 16;

    readonly Surfaces surfaces = new();
    readonly SKPaint paint = new() { IsAntialias = true };

    public void Paint(SKCanvas canvas, SKRect rect, in BoxStyle style, Colour tint, float alpha)
    {
        var radius = Math.Min(style.Radius, Math.Min(rect.Width, rect.Height) / 2);
        alpha *= tint.A;
        if (style.Shadow.A > 0) PaintShadow(canvas, rect, radius, style, alpha);
        PaintFill(canvas, rect, radius, style, tint, alpha);
        if (style.Bevel > 0) PaintLitEdge(canvas, rect, radius, style, alpha);
        if (style.Bevel < 0) PaintHollow(canvas, rect, radius, style, alpha);
        if (style is { BorderWidth: > 0, Border.A: > 0 }) Stroke(canvas, rect, radius, style.BorderWidth, style.BorderWidth / 2, style.Border, alpha);
    }

    public void PaintRing(SKCanvas canvas, SKRect rect, float radius, float alpha)
    {
        Stroke(canvas, rect, radius, 6, -4, Theme.Accent.WithAlpha(0.35f), alpha);
        Stroke(canvas, rect, radius, 3, -4, Theme.Accent, alpha);
    }

    public void Dispose()
    {
        surfaces.Dispose();
        paint.Dispose();
    }

    void PaintShadow(SKCanvas canvas, SKRect rect, float radius, in BoxStyle style, float alpha)
    {
        using var blur = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, Math.Max(0.5f, style.ShadowSize / 2));
        paint.MaskFilter = blur;
        paint.Set(style.Shadow, alpha);
        rect.Offset(0, style.ShadowDrop);
        canvas.DrawRoundRect(rect, radius, radius, paint);
        paint.MaskFilter = null;
    }

    void PaintFill(SKCanvas canvas, SKRect rect, float radius, in BoxStyle style, Colour tint, float alpha)
    {
        var (first, second) = (style.Fill * tint.WithAlpha(1), (style.FillTo ?? style.Fill) * tint.WithAlpha(1));
        if (first.A <= 0 && second.A <= 0) return;

        var to = style.IsSideways ? new SKPoint(rect.Right, rect.Top) : new SKPoint(rect.Left, rect.Bottom);
        Fill(canvas, rect, radius, first, second, new(rect.Left, rect.Top), to, alpha);
        if (surfaces.Of(style.Surface) is not { } surface) return;

        paint.Set(Colour.White, alpha);
        paint.Shader = surface;
        canvas.DrawRoundRect(rect, radius, radius, paint);
        paint.Shader = null;
    }

    void PaintLitEdge(SKCanvas canvas, SKRect rect, float radius, in BoxStyle style, float alpha)
    {
        var inset = style.BorderWidth + 1;
        var inner = SKRect.Inflate(rect, -inset, -inset);
        if (inner.Height <= 4) return;

        var end = inner.Top + Math.Min(inner.Height * 0.6f, 40);
        using var light = Gradient(Colour.White.WithAlpha(style.Bevel * alpha), Colour.White.WithAlpha(0), new(0, inner.Top), new(0, end));
        paint.Shader = light;
        Stroke(canvas, inner, Math.Max(0, radius - inset), 2, 0, Colour.White, 1);
        paint.Shader = null;
    }

    void PaintHollow(SKCanvas canvas, SKRect rect, float radius, in BoxStyle style, float alpha)
    {
        var depth = Math.Min(HollowDepth, rect.Height / 2);
        var dark = Colour.Black.WithAlpha(-style.Bevel);
        Fill(canvas, rect, radius, dark, dark.WithAlpha(0), new(0, rect.Top), new(0, rect.Top + depth), alpha);
    }

    void Fill(SKCanvas canvas, SKRect rect, float radius, Colour first, Colour second, SKPoint from, SKPoint to, float alpha)
    {
        using var gradient = first == second ? null : Gradient(first, second, from, to);
        paint.Set(first == second ? first : Colour.White, alpha);
        paint.Shader = gradient;
        if (radius > 0) canvas.DrawRoundRect(rect, radius, radius, paint);
        else canvas.DrawRect(rect, paint);
        paint.Shader = null;
    }

    void Stroke(SKCanvas canvas, SKRect rect, float radius, float width, float inset, Colour colour, float alpha)
    {
        rect.Inflate(-inset, -inset);
        radius = Math.Max(0, radius - inset);
        paint.Set(colour, alpha);
        paint.IsStroke = true;
        paint.StrokeWidth = width;
        canvas.DrawRoundRect(rect, radius, radius, paint);
        paint.IsStroke = false;
    }

    static SKShader Gradient(Colour first, Colour second, SKPoint from, SKPoint to) =>
        SKShader.CreateLinearGradient(from, to, [first.ToSkia(), second.ToSkia()], SKColorSpace.CreateSrgb(), null, SKShaderTileMode.Clamp);
}
