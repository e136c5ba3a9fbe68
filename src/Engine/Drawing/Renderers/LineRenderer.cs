namespace Quorin.Engine;

/// <summary>A line through points, always with its broad side to the eye.</summary>
public sealed class LineRenderer : FlatRenderer
{
    public List<Vector3> Points { get; init; } = [];

    /// <summary>The points move with the object; otherwise they are places in the world.</summary>
    public bool IsLocal { get; set; }

    public bool IsClosed { get; set; }
    public float Width { get; set; } = 0.02f;

    /// <summary>The width at the last point, if it differs.</summary>
    public float? EndWidth { get; set; }

    public override (Vector3 Centre, float Radius) Bounds
    {
        get
        {
            if (Points.Count == 0) return (Object.Position, 0);

            Vector3 min = new(float.MaxValue), max = new(float.MinValue);
            for (var i = 0; i < Points.Count; i++)
            {
                var point = WorldPoint(i);
                (min, max) = (Vector3.Min(min, point), Vector3.Max(max, point));
            }
            return ((min + max) / 2, Vector3.Distance(min, max) / 2 + Width);
        }
    }

    public override void LayOut(FlatPieces pieces, in CameraView view)
    {
        var stretches = Points.Count < 2 ? 0 : IsClosed ? Points.Count : Points.Count - 1;
        for (var i = 0; i < stretches; i++)
            pieces.AddStretch(WorldPoint(i), WorldPoint((i + 1) % Points.Count),
                WidthAt(i, stretches), WidthAt(i + 1, stretches), Colour, Colour, view);
    }

    Vector3 WorldPoint(int i) => IsLocal ? Object.ToWorld(Points[i]) : Points[i];
    float WidthAt(int i, int stretches) => float.Lerp(Width, EndWidth ?? Width, i / (float)stretches);
}
