namespace Quorin.UI;

/// <summary>Moves to and fro, as everything on water does.</summary>
public sealed class Swaying : Component
{
    public Vector2 reach;
    public float tilt;
    public float seconds = 6;

    protected override void OnFrame()
    {
        var (sin, cos) = MathF.SinCos(Time.RealNow * MathF.Tau / seconds);
        Object.LocalPosition = new(reach.X * sin, reach.Y * cos, 0);
        if (tilt > 0) Object.LocalAngles = new(0, 0, tilt * sin);
    }
}
