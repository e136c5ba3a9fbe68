namespace Quorin;

/// <summary>Turns about its own forward axis until its lower side points at a target.</summary>
public sealed class Rotator : Component
{
    public SceneObject cork = null!;

    protected override void OnFrame()
    {
        var way = Vector3.Transform(cork.Position - Object.Position, Quaternion.Inverse(Object.Rotation));
        var angle = MathF.Atan2(-way.Y, -way.X) - MathF.PI / 2;
        Object.LocalRotation *= Quaternion.CreateFromAxisAngle(Vector3.UnitZ, angle);
    }
}
