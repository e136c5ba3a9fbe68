namespace Quorin;

/// <summary>Where an object hung, to be put back there later.</summary>
public sealed record TransformLocalView(SceneObject? Parent, Vector3 LocalPosition, Quaternion LocalRotation, Vector3 LocalScale)
{
    public static explicit operator TransformLocalView(SceneObject o) => new(o.Parent, o.LocalPosition, o.LocalRotation, o.LocalScale);

    public void ApplyTo(SceneObject o)
    {
        o.SetParent(Parent, keepWorldPose: false);
        (o.LocalPosition, o.LocalRotation, o.LocalScale) = (LocalPosition, LocalRotation, LocalScale);
    }
}
