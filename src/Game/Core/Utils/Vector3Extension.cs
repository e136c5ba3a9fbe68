namespace Quorin;

public static class Vector3Extension
{
    /// <summary>On each axis no further apart than the precision.</summary>
    public static bool AlmostEqual(this Vector3 a, Vector3 b, float precision)
    {
        var apart = Vector3.Abs(a - b);
        return apart.X <= precision && apart.Y <= precision && apart.Z <= precision;
    }
}
