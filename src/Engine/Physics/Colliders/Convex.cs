using Jitter2.Collision;
using Jitter2.LinearMath;

namespace Quorin.Engine;

/// <summary>A box with a rounded skin: with no size a sphere, with height alone a capsule, with no skin a plain box, with neither a point.</summary>
readonly record struct Convex(Vector3 Half, float Radius) : ISupportMappable
{
    public static readonly Convex Point = new(Vector3.Zero, 0);

    public Vector3 Extents => Half + new Vector3(Radius);
    public bool IsBox => Radius == 0;

    public void SupportMap(in JVector direction, out JVector result)
    {
        result = new JVector(MathF.CopySign(Half.X, direction.X), MathF.CopySign(Half.Y, direction.Y), MathF.CopySign(Half.Z, direction.Z));
        if (Radius > 0) result += JVector.NormalizeSafe(direction) * Radius;
    }

    public void GetCenter(out JVector point) => point = JVector.Zero;

    public Vector3 ClosestPoint(Vector3 to)
    {
        var core = Vector3.Clamp(to, -Half, Half);
        var away = to - core;
        var distance = away.Length();
        return distance <= Radius ? to : core + away * (Radius / distance);
    }
}
