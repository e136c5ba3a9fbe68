namespace Quorin;

/// <summary>Draws how far a collider reaches.</summary>
public sealed class UtilsBoundsVisualizer : Component
{
    public Collider? _collider;

    protected override void OnFrame()
    {
        if ((_collider ??= Get<Collider>()) is not { Bounds: var bounds }) return;

        DebugDraw.Box((bounds.Min + bounds.Max) / 2, (bounds.Max - bounds.Min) / 2, Quaternion.Identity, Colour.Hex("0000FF"));
    }
}
