namespace Quorin;

/// <summary>The colours of a day: night, dawn (5:30), morning (6:30), day, sunset (17:30), dusk (18:30).</summary>
public sealed record WeatherPreset(params ColorsPack[] Colors);

/// <summary>The colours of one time of day. The sun colour's opacity is the strength of its light.</summary>
public readonly record struct ColorsPack(
    string Name, Colour HighGradientColor, Colour LowGradientColor, Colour SunColor, Colour AmbientColor, float ShadowStrength)
{
    public static ColorsPack Blend(ColorsPack a, ColorsPack b, float share) => new(
        a.Name,
        Colour.Mix(a.HighGradientColor, b.HighGradientColor, share),
        Colour.Mix(a.LowGradientColor, b.LowGradientColor, share),
        Colour.Mix(a.SunColor, b.SunColor, share),
        Colour.Mix(a.AmbientColor, b.AmbientColor, share),
        float.Lerp(a.ShadowStrength, b.ShadowStrength, share));
}
