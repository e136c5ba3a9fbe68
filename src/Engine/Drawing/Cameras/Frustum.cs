namespace Quorin.Engine;

/// <summary>The space that a camera sees, or that a map of shadows covers.</summary>
public readonly struct Frustum
{
    readonly Vector4 left, right, bottom, top, near, far;

    public Frustum(in Matrix4x4 m)
    {
        Vector4 x = new(m.M11, m.M21, m.M31, m.M41), y = new(m.M12, m.M22, m.M32, m.M42);
        Vector4 z = new(m.M13, m.M23, m.M33, m.M43), w = new(m.M14, m.M24, m.M34, m.M44);
        (left, right) = (Plane(w + x), Plane(w - x));
        (bottom, top) = (Plane(w + y), Plane(w - y));
        (near, far) = (Plane(w + z), Plane(w - z));
    }

    public bool Touches(Vector3 centre, float radius)
    {
        var at = new Vector4(centre, 1);
        return Vector4.Dot(left, at) > -radius && Vector4.Dot(right, at) > -radius
            && Vector4.Dot(bottom, at) > -radius && Vector4.Dot(top, at) > -radius
            && Vector4.Dot(near, at) > -radius && Vector4.Dot(far, at) > -radius;
    }

    static Vector4 Plane(Vector4 p) => p / MathF.Max(1e-12f, new Vector3(p.X, p.Y, p.Z).Length());
}
