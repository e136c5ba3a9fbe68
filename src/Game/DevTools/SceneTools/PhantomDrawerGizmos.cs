namespace Quorin;

/// <summary>Collects what would block a piece at its place, for whoever looks at it with a debugger.</summary>
public sealed class PhantomDrawerGizmos : Component
{
    public Collider[] colliders = new Collider[20];

    protected override void OnFrame()
    {
        if (Get<BoxCollider>() is not { } box) return;

        Array.Clear(colliders);
        Physics.OverlapBox(
            Object.Position + Vector3.Transform(box.Centre, Object.Rotation), box.Size / 2 * Object.LocalScale, Object.Rotation,
            LayerManager.Instance.buildBlockerLayerMask, colliders);
    }
}
