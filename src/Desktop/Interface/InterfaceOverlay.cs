using Quorin.Engine;
using Raylib_cs;
using SkiaSharp;

namespace Quorin.Desktop;

/// <summary>Lays the painted interface over the frame. Only what changed travels to the graphics card.</summary>
sealed unsafe class InterfaceOverlay : IDisposable
{
    readonly SkiaFont font = SkiaFont.Load();
    readonly InterfacePainter painter;
    Texture2D texture;
    byte[] patch = [];

    public InterfaceOverlay()
    {
        painter = new InterfacePainter(font);
        Engine.Interface.Font = font;
    }

    public void Draw()
    {
        var changes = painter.Paint();
        var pixels = painter.Pixels;
        if (texture.Width != pixels.Width || texture.Height != pixels.Height) Resize(pixels.Width, pixels.Height);
        foreach (var change in changes) Upload(pixels, change);

        Raylib.BeginBlendMode(BlendMode.AlphaPremultiply);
        Raylib.DrawTexture(texture, 0, 0, Color.White);
        Raylib.EndBlendMode();
    }

    public void Dispose()
    {
        Raylib.UnloadTexture(texture);
        painter.Dispose();
        font.Dispose();
    }

    void Resize(int width, int height)
    {
        Raylib.UnloadTexture(texture);
        texture = new Texture2D
        {
            Id = Rlgl.LoadTexture(null, width, height, PixelFormat.UncompressedR8G8B8A8, 1),
            Width = width, Height = height, Mipmaps = 1, Format = PixelFormat.UncompressedR8G8B8A8,
        };
    }

    void Upload(SKPixmap pixels, SKRectI area)
    {
        const int pixel = 4;
        var row = area.Width * pixel;
        if (patch.Length < row * area.Height) patch = new byte[row * area.Height];

        var source = pixels.GetPixelSpan<byte>();
        for (var y = 0; y < area.Height; y++)
            source.Slice((area.Top + y) * pixels.RowBytes + area.Left * pixel, row).CopyTo(patch.AsSpan(y * row));
        fixed (byte* start = patch)
            Raylib.UpdateTextureRec(texture, new Rectangle(area.Left, area.Top, area.Width, area.Height), start);
    }
}
