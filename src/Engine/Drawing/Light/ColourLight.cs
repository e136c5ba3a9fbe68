namespace Quorin.Engine;

public static class ColourLight
{
    /// <summary>The amounts of light behind a colour, as shaders add and multiply them; the opacity is kept.</summary>
    public static Vector4 ToLight(this Colour colour) => new(Light(colour.R), Light(colour.G), Light(colour.B), colour.A);

    static float Light(float channel) => MathF.Pow(MathF.Max(channel, 0), 2.2f);
}
