namespace Quorin;

/// <summary>Draws the way to a target.</summary>
public sealed class RotationTweenMarker : Component
{
    public SceneObject? target;

    protected override void OnFrame()
    {
        if (!target.IsAlive()) return;

        DebugDraw.Line(Object.Position, target.Position, Colour.Hex("0000FF"));
        DebugDraw.Sphere(target.Position, 0.2f, Colour.Hex("FF0000"));
    }
}
