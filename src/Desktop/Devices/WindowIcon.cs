using Raylib_cs;

namespace Quorin.Desktop;

/// <summary>A raft with a sail on the evening sea, painted into the title bar.</summary>
static class WindowIcon
{
    const int Size = 64;

    static readonly Color sky = new(242, 178, 107), sun = new(255, 228, 166), sea = new(38, 122, 133), foam = new(150, 210, 205);
    static readonly Color plank = new(178, 124, 76), seam = new(122, 80, 48), sail = new(240, 226, 196), stripe = new(196, 66, 48);

    public static void Apply()
    {
        var icon = Raylib.GenImageColor(Size, Size, sky);
        Raylib.ImageDrawCircle(ref icon, 48, 22, 9, sun);
        Raylib.ImageDrawRectangle(ref icon, 0, 42, Size, 22, sea);
        Raylib.ImageDrawRectangle(ref icon, 30, 8, 3, 36, seam);
        for (var row = 0; row < 24; row++)
            Raylib.ImageDrawRectangle(ref icon, 33, 10 + row, 4 + row * 3 / 4, 1, row is > 14 and < 19 ? stripe : sail);
        Raylib.ImageDrawRectangle(ref icon, 10, 42, 44, 8, plank);
        for (var x = 18; x < 54; x += 9) Raylib.ImageDrawRectangle(ref icon, x, 42, 1, 8, seam);
        Raylib.ImageDrawRectangle(ref icon, 6, 50, 52, 2, foam);
        Raylib.SetWindowIcon(icon);
        Raylib.UnloadImage(icon);
    }
}
