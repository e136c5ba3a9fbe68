namespace Quorin.Engine;

/// <summary>An upright rectangle; <see cref="Position"/> is its lower left corner.</summary>
public readonly record struct Rect(float X, float Y, float Width, float Height)
{
    public Vector2 Position => new(X, Y);
    public Vector2 Size => new(Width, Height);
    public Vector2 Centre => new(X + Width / 2, Y + Height / 2);
    public float Right => X + Width;
    public float Top => Y + Height;
    public bool IsEmpty => Width <= 0 || Height <= 0;

    public static Rect Between(Vector2 a, Vector2 b)
    {
        var low = Vector2.Min(a, b);
        var size = Vector2.Max(a, b) - low;
        return new(low.X, low.Y, size.X, size.Y);
    }

    public bool Contains(Vector2 point) => point.X >= X && point.X < Right && point.Y >= Y && point.Y < Top;
    public bool Meets(in Rect other) => X < other.Right && other.X < Right && Y < other.Top && other.Y < Top;
    public Rect Grown(float by) => new(X - by, Y - by, Width + 2 * by, Height + 2 * by);
    public Rect Inside(Edges edges) => new(X + edges.Left, Y + edges.Bottom, Width - edges.Left - edges.Right, Height - edges.Top - edges.Bottom);

    public Rect Common(in Rect other)
    {
        float x = Math.Max(X, other.X), y = Math.Max(Y, other.Y);
        return new(x, y, Math.Max(0, Math.Min(Right, other.Right) - x), Math.Max(0, Math.Min(Top, other.Top) - y));
    }

    public Rect Around(in Rect other)
    {
        if (IsEmpty) return other;
        if (other.IsEmpty) return this;

        float x = Math.Min(X, other.X), y = Math.Min(Y, other.Y);
        return new(x, y, Math.Max(Right, other.Right) - x, Math.Max(Top, other.Top) - y);
    }
}
