namespace Quorin.Engine;

/// <summary>Stands upright in its object.</summary>
public class CapsuleCollider : ConvexCollider
{
    public float Radius
    {
        get;
        set
        {
            field = value;
            Reshaped();
        }
    } = 0.5f;

    /// <summary>From tip to tip.</summary>
    public float Height
    {
        get;
        set
        {
            field = value;
            Reshaped();
        }
    } = 2;

    private protected override Convex Scaled(Vector3 scale)
    {
        var radius = Radius * MathF.Max(scale.X, scale.Z);
        return new Convex(new Vector3(0, MathF.Max(0, Height * scale.Y / 2 - radius), 0), radius);
    }
}
