namespace Quorin;

/// <summary>Draws a box: red where something blocks building, otherwise green.</summary>
public sealed class TestDrawingAline : Component
{
    public BoxCollider BoxCollider = null!;

    readonly Collider[] found = new Collider[1];

    protected override void OnFrame()
    {
        var half = BoxCollider.Size / 2 * Object.LocalScale;
        var centre = Object.Position + Vector3.Transform(BoxCollider.Object.LocalPosition + BoxCollider.Centre, Object.Rotation);
        var isBlocked = Physics.OverlapBox(centre, half, Object.Rotation, LayerManager.Instance.buildBlockerLayerMask, found) > 0;
        DebugDraw.Box(centre, BoxCollider.Size / 2, Object.Rotation, Colour.Hex(isBlocked ? "FF0000" : "00FF00"));
    }
}
