namespace Quorin.Engine;

/// <summary>The path its object took a moment ago, fading out.</summary>
public sealed class TrailRenderer : FlatRenderer
{
    readonly List<(Vector3 Place, float Time)> path = [];

    public float Seconds { get; set; } = 0.4f;
    public float Width { get; set; } = 0.1f;

    /// <summary>A new point is set after so many metres.</summary>
    public float Spacing { get; set; } = 0.1f;

    public override (Vector3 Centre, float Radius) Bounds
    {
        get
        {
            var reach = 0f;
            foreach (var (place, _) in path) reach = MathF.Max(reach, Vector3.Distance(place, Object.Position));
            return (Object.Position, reach + Width);
        }
    }

    public override void LayOut(FlatPieces pieces, in CameraView view)
    {
        for (var i = 0; i < path.Count; i++)
        {
            var (from, since) = path[i];
            var (to, next) = i + 1 < path.Count ? path[i + 1] : (Object.Position, Time.Now);
            float tail = Freshness(since), head = Freshness(next);
            pieces.AddStretch(from, to, Width * tail, Width * head, Faded(tail), Faded(head), view);
        }
    }

    protected internal override void OnEnabled()
    {
        path.Clear();
        base.OnEnabled();
    }

    protected internal override void OnLateFrame()
    {
        path.RemoveAll(point => Time.Now - point.Time > Seconds);
        if (path.Count == 0 || Vector3.Distance(path[^1].Place, Object.Position) >= Spacing) path.Add((Object.Position, Time.Now));
    }

    float Freshness(float since) => Math.Clamp(1 - (Time.Now - since) / Seconds, 0, 1);
    Colour Faded(float share) => Colour.WithAlpha(Colour.A * share);
}
