namespace Quorin.Engine;

/// <summary>A Catmull-Rom curve through points, travelled at an even pace.</summary>
public sealed class SmoothPath
{
    const int SamplesPerPart = 10;

    readonly Vector3[] points;
    readonly float[] distances;

    public SmoothPath(params Vector3[] points)
    {
        this.points = points.Length > 0 ? points : throw new ArgumentException("A path needs a point.");
        distances = new float[Math.Max(points.Length - 1, 0) * SamplesPerPart + 1];
        for (var i = 1; i < distances.Length; i++)
            distances[i] = distances[i - 1] + Vector3.Distance(Sample(i - 1), Sample(i));
    }

    public float Length => distances[^1];

    /// <param name="way">0 at the first point, 1 at the last.</param>
    public Vector3 At(float way)
    {
        var distance = Math.Clamp(way, 0, 1) * Length;
        var next = Array.BinarySearch(distances, distance);
        if (next >= 0) return Sample(next);

        next = Math.Min(~next, distances.Length - 1);
        var part = (distance - distances[next - 1]) / (distances[next] - distances[next - 1]);
        return Sample(next - 1 + part);
    }

    Vector3 Sample(float at)
    {
        var part = Math.Min((int)(at / SamplesPerPart), points.Length - 1);
        var t = at / SamplesPerPart - part;
        var (a, b, c, d) = (Point(part - 1), Point(part), Point(part + 1), Point(part + 2));
        return b + t / 2 * (c - a + t * (2 * a - 5 * b + 4 * c - d + t * (3 * (b - c) + d - a)));
    }

    // Beyond its ends the curve goes straight on.
    Vector3 Point(int index)
    {
        if (points.Length == 1) return points[0];
        if (index < 0) return 2 * points[0] - points[1];
        return index < points.Length ? points[index] : 2 * points[^1] - points[^2];
    }
}
