namespace Quorin;

/// <summary>Keeps its object where the player looks, at its own height.</summary>
public sealed class RainSplashPositioner : Component
{
    public float offset = 3;

    SceneObject? cam;

    protected override void OnFrame()
    {
        if (!cam.IsAlive()) cam = Player.HasInstance ? Player.Instance.cameraControll.mainCamera.Object : null;
        if (cam is null) return;

        var ahead = cam.Forward with { Y = 0 };
        if (ahead != Vector3.Zero) ahead = Vector3.Normalize(ahead) * offset;
        Object.Position = (cam.Position + ahead) with { Y = Object.Position.Y };
    }
}
