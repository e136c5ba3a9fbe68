namespace Quorin.Engine;

/// <summary>The air between the eye and things: fog, and the light that comes from everywhere.</summary>
public static class Atmosphere
{
    public static Colour Ambient { get; set; } = new(0.5f, 0.55f, 0.6f);

    public static bool HasFog { get; set; } = true;
    public static Colour FogColour { get; set; } = Colour.Hex("#D8E4E6");
    public static float FogStart { get; set; } = 15;
    public static float FogEnd { get; set; } = 250;
}
