using System.Runtime.InteropServices;

namespace Quorin.Engine;

/// <summary>One corner of a triangle, laid out as the graphics card reads it.</summary>
[StructLayout(LayoutKind.Sequential, Pack = 4)]
public struct Vertex
{
    public Vector3 Position;
    public Vector3 Normal;
    public Rgba Tint;
    public Finish Finish;
    public Vector2 Uv;
}

/// <summary>A colour in four bytes, sRGB.</summary>
public readonly record struct Rgba(byte R, byte G, byte B, byte A)
{
    public static implicit operator Rgba(Colour c) => new(Byte(c.R), Byte(c.G), Byte(c.B), Byte(c.A));
    public static implicit operator Colour(Rgba c) => new(c.R / 255f, c.G / 255f, c.B / 255f, c.A / 255f);

    internal static byte Byte(float share) => (byte)(Math.Clamp(share, 0, 1) * 255 + 0.5f);
}

/// <summary>How a spot answers light and wind, each 0 to 255.</summary>
/// <param name="Glow">Shines by itself.</param>
/// <param name="Thin">Lets light through from behind: cloth, leaves.</param>
/// <param name="Gloss">Mirrors the sun: metal, glass, wet things.</param>
/// <param name="Wind">Moves in the wind.</param>
public readonly record struct Finish(byte Glow, byte Thin, byte Gloss, byte Wind)
{
    public static Finish Of(float glow = 0, float thin = 0, float gloss = 0, float wind = 0) =>
        new(Rgba.Byte(glow), Rgba.Byte(thin), Rgba.Byte(gloss), Rgba.Byte(wind));
}
