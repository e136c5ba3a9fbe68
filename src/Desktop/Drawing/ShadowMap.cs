using Quorin.Engine;

namespace Quorin.Desktop;

/// <summary>The sun's own view of what stands around the eye.</summary>
sealed class ShadowMap
{
    const int Size = 2048;
    const float Reach = 18, Depth = 60;

    readonly uint framebuffer = Gl.NewFramebuffer();
    readonly DrawList casters = new();
    readonly InstanceBuffer instances = new();
    CameraView drawnFor;
    int drawnInFrame = -1;

    public ShadowMap()
    {
        Texture = Gl.NewTexture();
        Gl.BindTexture(0, Texture);
        Gl.TextureImage(Gl.Depth24, Size, Size, Gl.DepthComponent, Gl.UnsignedInt, null);
        Gl.TextureParameter(Gl.MinFilter, Gl.Linear);
        Gl.TextureParameter(Gl.MagFilter, Gl.Linear);
        Gl.TextureParameter(Gl.WrapS, Gl.ClampToEdge);
        Gl.TextureParameter(Gl.WrapT, Gl.ClampToEdge);
        Gl.TextureParameter(Gl.CompareMode, Gl.CompareToTexture);
        Gl.TextureParameter(Gl.CompareFunction, Gl.LessOrEqual);

        Gl.BindFramebuffer(Gl.Framebuffer, framebuffer);
        Gl.AttachTexture(Gl.DepthAttachment, Texture);
        Gl.DrawNoColour();
    }

    uint Texture { get; }
    Matrix4x4 SunView { get; set; }

    /// <summary>Another camera in the same place, such as the one for the player's arms, needs no map of its own.</summary>
    public bool Covers(in CameraView eye) => drawnInFrame == Time.Frame && drawnFor == eye;

    public void Draw(in CameraView eye, Quaternion sunRotation, LayerMask layers, ShaderLibrary shaders, Action<SkinnedRenderer, ShaderProgram> drawSkinned)
    {
        (drawnFor, drawnInFrame) = (eye, Time.Frame);
        var view = Camera.ViewFrom(SteadyCentre(eye, sunRotation) - Vector3.Transform(Vector3.UnitZ, sunRotation) * Depth / 2, sunRotation);
        SunView = view * Camera.Flat(Reach, Reach, 0, Depth);
        casters.Collect(new(SunView), eye.Eye, layers, shadows: true);

        Gl.BindFramebuffer(Gl.Framebuffer, framebuffer);
        Gl.Viewport(Size, Size);
        Gl.Clear(Gl.DepthBuffer);
        Gl.Enable(Gl.PolygonOffsetFill);
        Gl.PolygonOffset(1.5f, 2);
        var program = Prepared(shaders, ShaderNeeds.None);
        instances.Draw(casters, _ => { });

        foreach (var other in casters.Others)
            if (other is SkinnedRenderer body) drawSkinned(body, Prepared(shaders, ShaderNeeds.Skinned));
        Gl.Disable(Gl.PolygonOffsetFill);
    }

    public void Apply(ShaderProgram program)
    {
        program.Set("sunView", SunView);
        program.Set("shadowStrength", SunLight.Current!.ShadowStrength);
        program.Set("shadowTexel", 1f / Size);
        program.SetTexture("shadowMap", Texture);
    }

    ShaderProgram Prepared(ShaderLibrary shaders, ShaderNeeds needs)
    {
        var program = shaders.Get("depth", "depth", needs);
        program.Use();
        program.Set("viewProjection", SunView);
        return program;
    }

    /// <summary>Moves in whole pixels of the map, so that the edges of shadows do not crawl while the eye walks.</summary>
    static Vector3 SteadyCentre(in CameraView eye, Quaternion sunRotation)
    {
        var ahead = new Vector3(eye.Forward.X, 0, eye.Forward.Z);
        if (ahead.LengthSquared() > 0.01f) ahead = Vector3.Normalize(ahead);
        var inSun = Vector3.Transform(eye.Eye + ahead * Reach * 0.55f, Quaternion.Inverse(sunRotation));
        const float pixel = 2 * Reach / Size;
        inSun = new(MathF.Floor(inSun.X / pixel) * pixel, MathF.Floor(inSun.Y / pixel) * pixel, inSun.Z);
        return Vector3.Transform(inSun, sunRotation);
    }
}
