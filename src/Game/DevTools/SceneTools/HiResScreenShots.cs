using System.Globalization;

namespace Quorin;

/// <summary>Takes large pictures with the camera it sits on.</summary>
public sealed class HiResScreenShots : Component
{
    public int resWidth = 2550, resHeight = 3300;

    Camera eye = null!;
    RenderImage? before;
    bool takeHiResShot, isTaking;

    public void TakeHiResShot() => takeHiResShot = true;

    protected override void OnCreated() => eye = Get<Camera>()!;
    protected override void OnEnabled() => eye.AfterRendering += Keep;

    protected override void OnDisabled()
    {
        eye.AfterRendering -= Keep;
        if (isTaking) (eye.Target, isTaking) = (before, false);
    }

    protected override void OnFrame()
    {
        if (isTaking || !takeHiResShot && !Input.Down(Key.K)) return;

        (takeHiResShot, isTaking, before) = (false, true, eye.Target);
        eye.Target = new RenderImage(resWidth, resHeight, "Screenshot");
    }

    void Keep()
    {
        if (!isTaking) return;

        var picture = eye.Target!;
        (eye.Target, isTaking) = (before, false);
        var time = DateTime.Now.ToString("yyyy-MM-dd_HH-mm-ss", CultureInfo.InvariantCulture);
        var file = Path.Combine(Storage.Folder, "screenshots", $"screen_{resWidth}x{resHeight}_{time}.png");
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllBytes(file, PngWriter.Write(picture));
        Log.Info($"Took screenshot to: {file}");
    }
}
