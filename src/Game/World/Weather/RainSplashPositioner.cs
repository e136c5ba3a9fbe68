namespace Quorin;

/// <summary>Keeps its object where the player looks, at its own height.</summary>
public sealed class RainSplashPositioner : Component
{
    public float offset = 3;

    SceneObject? cam;
    IReadOnlyList<Particles> splashes = [];

    protected override void OnStarted() => splashes = Object.AllInChildren<Particles>();

    protected override void OnFrame()
    {
        if (!cam.IsAlive()) cam = Player.HasInstance ? Player.Instance.cameraControll.mainCamera.Object : null;
        if (cam is null) return;

        var ahead = cam.Forward with { Y = 0 };
        if (ahead != Vector3.Zero) ahead = Vector3.Normalize(ahead) * offset;
        Object.Position = (cam.Position + ahead) with { Y = Object.Position.Y };
        ShowUnderOpenSky();
    }

    void ShowUnderOpenSky()
    {
        var isCovered = Physics.Ray(Object.Position + Vector3.UnitY, Vector3.UnitY, 20, LayerManager.Instance.raftLayerMask, out _);
        foreach (var splash in splashes) splash.Rate = isCovered ? 0 : 1;
    }
}
