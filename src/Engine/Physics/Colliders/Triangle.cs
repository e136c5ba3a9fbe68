using Jitter2.Collision;
using Jitter2.LinearMath;

namespace Quorin.Engine;

/// <summary>Solid from the side where (b − a) × (c − a) points.</summary>
readonly record struct Triangle(Vector3 A, Vector3 B, Vector3 C) : ISupportMappable
{
    public Vector3 Normal => Vector3.Normalize(Vector3.Cross(B - A, C - A));
    public Bounds Bounds => new(Vector3.Min(A, Vector3.Min(B, C)), Vector3.Max(A, Vector3.Max(B, C)));

    public void SupportMap(in JVector direction, out JVector result)
    {
        Vector3 d = direction;
        var (a, b, c) = (Vector3.Dot(A, d), Vector3.Dot(B, d), Vector3.Dot(C, d));
        result = a >= b && a >= c ? A : b >= c ? B : C;
    }

    public void GetCenter(out JVector point) => point = (A + B + C) / 3;

    public bool Ray(Vector3 from, Vector3 direction, out float distance)
    {
        distance = 0;
        var (toB, toC) = (B - A, C - A);
        var across = Vector3.Cross(direction, toC);
        var facing = Vector3.Dot(toB, across);
        if (facing <= 0) return false;

        var toStart = from - A;
        var u = Vector3.Dot(toStart, across);
        if (u < 0 || u > facing) return false;

        var along = Vector3.Cross(toStart, toB);
        var v = Vector3.Dot(direction, along);
        if (v < 0 || u + v > facing) return false;

        distance = Vector3.Dot(toC, along) / facing;
        return distance > 0;
    }

    /// <summary>How much each corner counts at a point of the triangle.</summary>
    public Vector3 Weights(Vector3 point)
    {
        var (toB, toC, toPoint) = (B - A, C - A, point - A);
        var (bb, bc, cc) = (Vector3.Dot(toB, toB), Vector3.Dot(toB, toC), Vector3.Dot(toC, toC));
        var (pb, pc) = (Vector3.Dot(toPoint, toB), Vector3.Dot(toPoint, toC));
        var area = bb * cc - bc * bc;
        if (area == 0) return Vector3.UnitX;

        var b = (cc * pb - bc * pc) / area;
        var c = (bb * pc - bc * pb) / area;
        return new Vector3(1 - b - c, b, c);
    }

    public Vector3 ClosestPoint(Vector3 to)
    {
        var weights = Weights(to);
        if (weights is { X: >= 0, Y: >= 0, Z: >= 0 }) return A * weights.X + B * weights.Y + C * weights.Z;

        var (ab, bc, ca) = (OnEdge(A, B, to), OnEdge(B, C, to), OnEdge(C, A, to));
        var best = Vector3.DistanceSquared(ab, to) < Vector3.DistanceSquared(bc, to) ? ab : bc;
        return Vector3.DistanceSquared(best, to) < Vector3.DistanceSquared(ca, to) ? best : ca;
    }

    static Vector3 OnEdge(Vector3 a, Vector3 b, Vector3 to)
    {
        var length = Vector3.DistanceSquared(a, b);
        return length == 0 ? a : Vector3.Lerp(a, b, Math.Clamp(Vector3.Dot(to - a, b - a) / length, 0, 1));
    }
}
