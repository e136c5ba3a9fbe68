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
        // Drops burst all around this place, also on the floor of whoever looks out of his house.
        var isCovered = HasRoof(cam.Position) || HasRoof(Object.Position + Vector3.UnitY);
        foreach (var splash in splashes) splash.Rate = isCovered ? 0 : 1;
    }

    static bool HasRoof(Vector3 place) => Physics.Ray(place, Vector3.UnitY, 20, LayerManager.Instance.raftLayerMask, out _);
}
