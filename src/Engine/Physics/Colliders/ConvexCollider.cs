namespace Quorin.Engine;

/// <summary>A collider of one simple shape.</summary>
public abstract class ConvexCollider : Collider
{
    private protected ConvexCollider() { }

    internal Convex Shape { get; private set; }

    private protected abstract Convex Scaled(Vector3 scale);

    private protected override SolidSurface Outline(Vector3 scale) => new() { Shape = Scaled(scale), Scale = Vector3.One };

    private protected override Bounds Shaped(Vector3 scale)
    {
        Shape = Scaled(scale);
        return Bounds.Around(LocalPosition, Bounds.HalfWhenTurned(Shape.Half, LocalRotation) + new Vector3(Shape.Radius));
    }

    internal override bool Hit(in Cast cast, float length, out SurfaceHit hit) =>
        cast.Hits(Shape, LocalPosition, LocalRotation, length, out hit);

    internal override bool Overlaps(in Convex shape, Vector3 at, Quaternion turn) =>
        Overlap.Exists(shape, at, turn, Shape, LocalPosition, LocalRotation);

    internal override bool Holds(in Convex shape, Vector3 at, Quaternion turn, out Vector3 wayOut, out float depth) =>
        Overlap.Depth(shape, at, turn, Shape, LocalPosition, LocalRotation, out wayOut, out depth, out _);

    internal override bool Overlaps(Collider other, Vector3 at, Quaternion turn) =>
        other.Overlaps(Shape, at + Vector3.Transform(LocalPosition, turn), turn * LocalRotation);

    private protected override Vector3 Closest(Vector3 to)
    {
        var inside = Vector3.Transform(to - LocalPosition, Quaternion.Conjugate(LocalRotation));
        return LocalPosition + Vector3.Transform(Shape.ClosestPoint(inside), LocalRotation);
    }
}
