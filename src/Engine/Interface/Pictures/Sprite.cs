namespace Quorin.Engine;

/// <summary>A picture for the interface: a part of a texture, or an outline that stays crisp at any size.</summary>
public sealed class Sprite
{
    public static readonly Sprite Empty = new("", 1);

    /// <param name="texture">Its pixels; when they change, the picture follows.</param>
    /// <param name="region">In pixels from the upper left; null takes everything.</param>
    /// <param name="slices">Edges that keep their size when the picture is stretched.</param>
    public Sprite(Texture texture, Rect? region = null, Edges slices = default)
    {
        Texture = texture;
        Region = region ?? new(0, 0, texture.Width, texture.Height);
        Slices = slices;
    }

    /// <param name="outline">Path data as in SVG, filled, on a square of the given size.</param>
    /// <param name="size">Side of that square.</param>
    public Sprite(string outline, float size = 24)
    {
        Outline = outline;
        Region = new(0, 0, size, size);
    }

    public Texture? Texture { get; }
    public string? Outline { get; }
    public Rect Region { get; }
    public Edges Slices { get; }
    public float Aspect => Region.Width / Region.Height;
}
