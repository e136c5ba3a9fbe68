namespace Quorin;

/// <summary>Daylight that falls into a room, and the beam in it when the sun stands before the window. Z looks out.</summary>
public sealed class WindowLight : FlatRenderer
{
    const float Length = 3.6f, Breadth = 0.95f, Inside = 0.4f;

    static readonly Colour sky = Colour.Hex("#FFF1DC");

    PointLight lamp = null!;

    public WindowLight() => Material = LighthouseBeam.Air;

    public override (Vector3 Centre, float Radius) Bounds => (Object.Position, Length);

    protected override void OnCreated()
    {
        lamp = new SceneObject("Light", Object) { LocalPosition = new(0, 0, -Inside) }.Add(new PointLight { Colour = sky, Range = 5, StaysPut = true });
    }

    protected override void OnFrame() => lamp.Intensity = 0.5f * Firelight.Daylight;

    public override void LayOut(FlatPieces pieces, in CameraView view)
    {
        if (SunLight.Current is not { Intensity: > 0 } sun) return;

        var way = sun.Object.Forward;
        var share = -Vector3.Dot(way, Object.Forward) * Firelight.Daylight;
        if (share < 0.05f || way.Y > -0.05f) return;

        var from = Object.Position + way * 0.15f;
        pieces.AddStretch(from, from + way * Length, Breadth, Breadth * 1.1f, sky.WithAlpha(0.11f * MathF.Min(1, share * 2)), sky.WithAlpha(0), view);
    }
}
