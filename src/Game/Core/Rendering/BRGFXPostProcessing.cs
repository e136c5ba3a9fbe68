namespace Quorin.BRGFX;

/// <summary>Tells shaders how to blur at this size of the window and where the camera stood in the last picture, and darkens its edges.</summary>
public sealed class BRGFXPostProcessing : Component
{
    const float Lowered = 1.5f;

    public bool vignette, antialiasing;
    public int[] antialiasingDPI = [9999, 300, 200, 100];
    public bool[] antialiasingDPIToggle = [false, false, true, true];
    public Colour vignetteColor = Colour.Black;

    Camera eye = null!;
    Vector2 size;

    /// <summary>Coarse pixels need more samples.</summary>
    public int SamplesFor(float dpi)
    {
        var samples = 1;
        for (var i = 0; antialiasing && i < antialiasingDPI.Length; i++)
            if (antialiasingDPIToggle[i] && dpi < antialiasingDPI[i]) samples = 1 << i;
        return samples;
    }

    public void UpdateResolution()
    {
        size = Camera.ScreenSize;
        if (antialiasing) Quality.Samples = SamplesFor(Platform.Device.ScreenDpi);
        var isLarge = size is { X: > 1280, Y: > 720 };
        ShaderGlobals.Set("gauss7", isLarge ? new Vector4(0.1066f, 0.1404f, 0.1656f, 0.1749f) : new(0.038735f, 0.113085f, 0.215007f, 0.266346f));
        ShaderGlobals.Set("gauss5", isLarge ? new Vector4(0, 0.1226f, 0.233f, 0.2887f) : new(0, 0.02234f, 0.22994f, 0.49544f));
    }

    public void UpdateVignette()
    {
        if (vignette) eye.Effects.Vignette = vignetteColor;
    }

    protected override void OnCreated() => eye = Get<Camera>()!;

    protected override void OnEnabled()
    {
        eye.AfterRendering += KeepView;
        UpdateResolution();
        UpdateVignette();
    }

    protected override void OnDisabled() => eye.AfterRendering -= KeepView;

    protected override void OnFrame()
    {
        if (size != Camera.ScreenSize) UpdateResolution();
    }

    void KeepView() =>
        ShaderGlobals.Set("_lastVP", Camera.ViewFrom(eye.Object.Position - Vector3.UnitY * Lowered, eye.Object.Rotation) * eye.Projection);
}
