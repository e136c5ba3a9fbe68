namespace Quorin.Engine;

/// <summary>How a change gathers and loses speed: from the share of time to the share of the way.</summary>
public static class Ease
{
    public static float Linear(float t) => t;
    public static float InQuad(float t) => t * t;
    public static float OutQuad(float t) => 1 - (1 - t) * (1 - t);
    public static float InCubic(float t) => t * t * t;
    public static float OutCubic(float t) => 1 - InCubic(1 - t);

    /// <summary>Begins and ends without a jolt; before 0 and after 1 it stands still.</summary>
    public static float Smooth(float t)
    {
        t = Math.Clamp(t, 0, 1);
        return t * t * (3 - 2 * t);
    }

    /// <summary>The share of what is left that this frame covers when something settles at its goal, alike at every frame rate.</summary>
    public static float ThisFrame(float rate) => 1 - MathF.Exp(-rate * Time.Delta);
}
