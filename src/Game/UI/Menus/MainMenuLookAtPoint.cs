namespace Quorin.UI;

/// <summary>The camera that circles the raft behind menus.</summary>
public partial class MainMenuLookAtPoint : Component
{
    public Camera pauseGameCamera = null!;
    public CameraOrbit CameraOrbit = null!;

    /// <summary>Rain or snow before this camera; the weather switches it and chooses its look.</summary>
    public SceneObject? rainPause;
    public Renderer? rainPauseMeshRenderer;

    public void SetEnabled(bool enable)
    {
        pauseGameCamera.Object.Active = enable;
        CameraOrbit.Enabled = enable;
        if (GameManager.Instance is not { IsIsland: true }) return;

        if (Player.Instance is { } player) Object.Position = player.fpsController.Object.Position;
        (pauseGameCamera.Object.LocalPosition, pauseGameCamera.Object.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
    }
}
