using Quorin.Engine;
using Raylib_cs;

namespace Quorin.Desktop;

/// <summary>Draws what the cameras of the scene see, into the window and into images.</summary>
public sealed class SceneRenderer
{
    readonly ShaderLibrary shaders = new();
    readonly uint noArray = Gl.NewVertexArray();
    readonly SolidPainter solids;
    readonly FlatPainter flats;
    readonly SeaSurface sea = new();
    readonly FinishPass finish;
    readonly CameraImages images = new();
    readonly Texture noise = NoiseTextures.Patterns();
    readonly Texture ripples = NoiseTextures.Ripples();

    public SceneRenderer()
    {
        solids = new(shaders, Textures);
        flats = new(shaders, Textures);
        finish = new(shaders);
    }

    /// <summary>The graphics card's copies, for whoever draws pictures by other means.</summary>
    public GpuTextures Textures { get; } = new();

    /// <summary>Draws every camera, images first. To be called once a frame between BeginDrawing and the interface.</summary>
    public void Draw()
    {
        GpuGarbage.Empty();
        Camera.ScreenSize = new(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
        Rlgl.DrawRenderBatchActive();
        BeginScene();
        foreach (var camera in Camera.Running.ToArray())
            if (camera.Target is not null) Draw(camera);
        foreach (var camera in Camera.Running.ToArray())
            if (camera.Target is null) Draw(camera);
        EndScene();
        Renderer.ReportVisibility();
    }

    void Draw(Camera camera)
    {
        camera.Announce(CameraMoment.BeforeCulling);
        var view = new ViewState(camera, Textures);
        solids.Collect(view);
        camera.Announce(CameraMoment.BeforeRendering);
        if (view.NeedsShadows) solids.DrawShadows(view);

        var image = images.Of(camera, view.IsDirect);
        image.Scene.Bind();
        Clear(camera);
        solids.Draw(view);
        if (camera.Clear == ClearWith.Sky)
        {
            if (!view.IsDirect) DrawSky(view);
            if (Sea.Current is { } water && (camera.Layers >> water.Object.Layer & 1) != 0) DrawSea(water, view, image);
            if (view.IsDirect) DrawSky(view);
        }
        flats.Draw(solids.Others, view);
        Finish(camera, view, image);
        camera.Announce(CameraMoment.AfterRendering);
    }

    static void Clear(Camera camera)
    {
        Gl.ClearColour(camera.Clear == ClearWith.Colour ? camera.Background.ToLight() : default);
        Gl.Clear(Gl.ColourBuffer | Gl.DepthBuffer);
    }

    void DrawSky(ViewState view)
    {
        var program = shaders.Get("screen", "sky", view.Needs & ShaderNeeds.Direct);
        program.Use();
        view.Apply(program);
        program.Set("depth", 1f);
        program.Set("toWorld", view.ToWorld);
        program.SetTexture("noise", Textures.IdOf(noise));
        Gl.DepthMask(false);
        DrawScreen();
        Gl.DepthMask(true);
    }

    void DrawSea(Sea water, ViewState view, CameraImages.Set image)
    {
        var isClear = image.Behind is not null;
        if (isClear)
        {
            image.Scene.CopyTo(image.Behind!, Gl.ColourBuffer | Gl.DepthBuffer);
            image.Scene.Bind();
        }
        var program = shaders.Get("sea", "sea", view.Needs & ShaderNeeds.Direct | (isClear ? ShaderNeeds.Clear : 0));
        program.Use();
        view.Apply(program);
        program.Set("level", water.Level);
        program.SetTexture("noise", Textures.IdOf(noise));
        program.SetTexture("ripples", Textures.IdOf(ripples));
        if (isClear)
        {
            program.SetTexture("scene", image.Behind!.Colour);
            program.SetTexture("depthMap", image.Behind.Depth);
            program.Set("clip", new Vector2(view.Camera.Near, view.Camera.Far));
            program.Set("size", new Vector2(image.Scene.Width, image.Scene.Height));
        }
        sea.Draw();
    }

    void Finish(Camera camera, ViewState view, CameraImages.Set image)
    {
        var picture = image.Resolve();
        Gl.Disable(Gl.DepthTest);
        Gl.Disable(Gl.CullFace);
        Gl.BindVertexArray(noArray);
        var hasGlow = !view.IsDirect && Quality.Effects;
        if (hasGlow) finish.MakeGlow(picture);

        if (image.Result is { } result) result.Bind();
        else BindWindow();
        Gl.Switch(Gl.Blend, camera.Clear == ClearWith.Nothing);
        Gl.BlendFunction(Gl.SourceAlpha, Gl.OneMinusSourceAlpha);
        finish.Develop(picture, camera.Effects, hasGlow, view.IsDirect, flip: camera.Target is not null);
        if (camera.Target is { } target) Deliver(target, image.Result!);

        Gl.Disable(Gl.Blend);
        Gl.Enable(Gl.DepthTest);
        Gl.Enable(Gl.CullFace);
    }

    void Deliver(RenderImage target, DrawTarget result)
    {
        if (target.KeepsPixels)
        {
            Gl.ReadPixels(target.Width, target.Height, target.Pixels);
            target.Touch();
        }
        Textures.Adopt(target, result.Colour);
    }

    void DrawScreen()
    {
        Gl.BindVertexArray(noArray);
        Gl.Disable(Gl.CullFace);
        Gl.DrawArrays(3);
        Gl.Enable(Gl.CullFace);
    }

    static void BindWindow()
    {
        Gl.BindFramebuffer(Gl.Framebuffer, 0);
        Gl.Viewport(Raylib.GetRenderWidth(), Raylib.GetRenderHeight());
    }

    static void BeginScene()
    {
        Gl.Disable(Gl.Blend);
        Gl.Enable(Gl.DepthTest);
        Gl.Enable(Gl.CullFace);
        // The view matrix mirrors the world, and with it the turn of every triangle.
        Gl.FrontFace(Gl.Clockwise);
    }

    /// <summary>Leaves everything as Raylib's own drawing expects it.</summary>
    static void EndScene()
    {
        Gl.FrontFace(Gl.CounterClockwise);
        Gl.Disable(Gl.DepthTest);
        Gl.Enable(Gl.Blend);
        Gl.BlendFunction(Gl.SourceAlpha, Gl.OneMinusSourceAlpha);
        Gl.UseProgram(0);
        Gl.BindVertexArray(0);
        Gl.BindBuffer(Gl.ArrayBuffer, 0);
        Gl.BindTexture(0, 0);
        BindWindow();
    }
}
