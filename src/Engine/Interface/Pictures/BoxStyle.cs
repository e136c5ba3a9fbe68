namespace Quorin.Engine;

/// <summary>A box that needs no bitmap: round corners, a rim, a shadow, a gradient, a surface.</summary>
public readonly record struct BoxStyle(Colour Fill, float Radius = 0)
{
    /// <summary>The colour at the lower edge, or the right one if <see cref="IsSideways"/>.</summary>
    public Colour? FillTo { get; init; }
    public bool IsSideways { get; init; }

    public Colour Border { get; init; }
    public float BorderWidth { get; init; }

    public Colour Shadow { get; init; }
    public float ShadowSize { get; init; }
    public float ShadowDrop { get; init; }

    /// <summary>Above 0 a lit upper edge, as on a board that stands out; below 0 a dark one, as in a hollow.</summary>
    public float Bevel { get; init; }
    public Surface Surface { get; init; }

    public float Overhang => Shadow.A > 0 ? ShadowSize * 1.5f + MathF.Abs(ShadowDrop) : 0;

    public static BoxStyle Mix(in BoxStyle from, in BoxStyle to, float share) => to with
    {
        Fill = Colour.Mix(from.Fill, to.Fill, share),
        FillTo = from.FillTo is null && to.FillTo is null ? null : Colour.Mix(from.FillTo ?? from.Fill, to.FillTo ?? to.Fill, share),
        Border = Colour.Mix(from.Border, to.Border, share),
        BorderWidth = float.Lerp(from.BorderWidth, to.BorderWidth, share),
        Shadow = Colour.Mix(from.Shadow, to.Shadow, share),
        Bevel = float.Lerp(from.Bevel, to.Bevel, share),
    };
}
