namespace Quorin.Engine;

public static partial class Physics
{
    /// <summary>The nearest hit.</summary>
    public static bool Ray(Vector3 from, Vector3 direction, float length, LayerMask mask, out RayHit hit)
    {
        hit = default;
        return Rays(from, direction, length, mask, new Span<RayHit>(ref hit)) > 0;
    }

    /// <summary>All hits, the nearest first, as many as fit.</summary>
    public static int Rays(Vector3 from, Vector3 direction, float length, LayerMask mask, Span<RayHit> hits) =>
        All(Convex.Point, from, Quaternion.Identity, direction, length, mask, hits);

    public static bool SphereCast(Vector3 from, float radius, Vector3 direction, float length, LayerMask mask, out RayHit hit)
    {
        hit = default;
        return SphereCast(from, radius, direction, length, mask, new Span<RayHit>(ref hit)) > 0;
    }

    public static int SphereCast(Vector3 from, float radius, Vector3 direction, float length, LayerMask mask, Span<RayHit> hits) =>
        All(new Convex(Vector3.Zero, radius), from, Quaternion.Identity, direction, length, mask, hits);

    /// <summary>With a length of 0 it finds what the box overlaps.</summary>
    public static int BoxCast(Vector3 centre, Vector3 half, Quaternion rotation, Vector3 direction, float length, LayerMask mask, Span<RayHit> hits)
    {
        if (length > 0) return All(new Convex(half, 0), centre, rotation, direction, length, mask, hits);

        var pass = new OverlapPass(new Convex(half, 0), centre, rotation, mask, [], new NearestHits(hits, 0));
        ColliderIndex.Visit(ref pass);
        return pass.Hits.Count;
    }

    /// <summary>In no particular order.</summary>
    public static int OverlapSphere(Vector3 centre, float radius, LayerMask mask, Span<Collider> found) =>
        Overlapping(new Convex(Vector3.Zero, radius), centre, Quaternion.Identity, mask, found);

    /// <summary>In no particular order.</summary>
    public static int OverlapBox(Vector3 centre, Vector3 half, Quaternion rotation, LayerMask mask, Span<Collider> found) =>
        Overlapping(new Convex(half, 0), centre, rotation, mask, found);

    static int All(in Convex shape, Vector3 from, Quaternion rotation, Vector3 direction, float length, LayerMask mask, Span<RayHit> hits)
    {
        if (direction == Vector3.Zero) return 0;

        var pass = new CastPass(new Cast(shape, from, rotation, Vector3.Normalize(direction)), mask, new NearestHits(hits, length));
        ColliderIndex.Visit(ref pass);
        return pass.Hits.Count;
    }

    static int Overlapping(in Convex shape, Vector3 centre, Quaternion rotation, LayerMask mask, Span<Collider> found)
    {
        var pass = new OverlapPass(shape, centre, rotation, mask, found, default);
        ColliderIndex.Visit(ref pass);
        return pass.Count;
    }
}
