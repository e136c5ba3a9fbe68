namespace Quorin;

/// <summary>The water in which fish swim: a box around its object.</summary>
public sealed class FishMovementZone : Component
{
    public Vector3 size;

    public Vector3 RandomPoint
    {
        get
        {
            var half = size / 2;
            return Object.ToWorld(new(Random.Shared.Range(-half.X, half.X), Random.Shared.Range(-half.Y, half.Y), Random.Shared.Range(-half.Z, half.Z)));
        }
    }

    public Vector3 Clamp(Vector3 worldPosition) => Object.ToWorld(Vector3.Clamp(Object.ToLocal(worldPosition), -size / 2, size / 2));
}
