using System.Numerics;
using Quorin.Engine;
using SkiaSharp;

namespace Quorin.Desktop;

static class Skia
{
    public static SKColorF ToSkia(this Colour c, float alpha = 1) => new(c.R, c.G, c.B, c.A * alpha);

    public static SKMatrix ToSkia(this Matrix3x2 m) => new(m.M11, m.M21, m.M31, m.M12, m.M22, m.M32, 0, 0, 1);

    public static void Set(this SKPaint paint, Colour colour, float alpha = 1) => paint.SetColor(colour.ToSkia(alpha), SKColorSpace.CreateSrgb());
}
