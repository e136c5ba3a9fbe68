namespace Quorin.UI;

/// <summary>The camera that circles the raft behind menus.</summary>
public partial class MainMenuLookAtPoint : Component
{
    public Camera pauseGameCamera = null!;
    public SceneObject? rainPause;
    public Renderer? rainPauseMeshRenderer;

    public void SetEnabled(bool enable) => pauseGameCamera.Object.Active = enable;
}
