namespace Quorin;

/// <summary>Cuts a round picture into rings.</summary>
static class RingPainting
{
    const int Pixels = 640;

    /// <param name="colourAt">The picture in a circle of radius 1 around its middle, with y upwards.</param>
    /// <param name="ring">0 is the innermost.</param>
    public static Sprite Ring(Func<Vector2, Vector3> colourAt, int ring, int count)
    {
        var size = Pixels * (ring + 1) / count;
        var (outer, inner) = (size / 2f, size / 2f * ring / (ring + 1));
        var texture = new Texture(size, size, name: $"Ring{ring}");
        for (var y = 0; y < size; y++)
            for (var x = 0; x < size; x++)
            {
                var from = new Vector2(x + 0.5f - outer, outer - y - 0.5f);
                var alpha = Math.Clamp(outer - from.Length(), 0, 1) * Math.Clamp(from.Length() - inner + 1, 0, 1);
                if (alpha > 0) Put(texture.Pixels.AsSpan((y * size + x) * 4), colourAt(from * 2 / Pixels), alpha);
            }
        return new(texture);
    }

    static void Put(Span<byte> pixel, Vector3 colour, float alpha)
    {
        colour = Vector3.Clamp(colour, default, Vector3.One) * 255;
        (pixel[0], pixel[1], pixel[2], pixel[3]) = ((byte)colour.X, (byte)colour.Y, (byte)colour.Z, (byte)(alpha * 255));
    }
}
