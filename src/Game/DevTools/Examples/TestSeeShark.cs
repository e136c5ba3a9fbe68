namespace Quorin;

/// <summary>Draws a line to the shark: green when it can be seen.</summary>
public sealed class TestSeeShark : Component
{
    const float Sight = 50;

    public Camera? camera;
    public SceneObject? sharkTransform;

    protected override void OnFrame()
    {
        if ((camera ??= Get<Camera>()) is not { } eye || (sharkTransform.OrNull() ?? Scene.Find<Shark>()?.Object) is not { } shark) return;

        DebugDraw.Line(Object.Position, shark.Position, Colour.Hex(IsSeen(eye, shark.Position) ? "00FF00" : "FF0000"));
    }

    static bool IsSeen(Camera camera, Vector3 place)
    {
        var at = camera.WorldToScreen(place);
        if (at.Z < 0 || at.X < 0 || at.Y < 0 || at.X > camera.PixelSize.X || at.Y > camera.PixelSize.Y) return false;

        var (from, way) = camera.ScreenToRay(new(at.X, at.Y));
        return !Physics.Ray(from, way, Sight, LayerManager.Instance.buildBlockerLayerMask, out _);
    }
}
