namespace Quorin.Engine;

public sealed class BoxCollider : ConvexCollider
{
    public Vector3 Size
    {
        get;
        set
        {
            field = value;
            Reshaped();
        }
    } = Vector3.One;

    private protected override Convex Scaled(Vector3 scale) => new(Vector3.Abs(Size) * scale / 2, 0);
}
