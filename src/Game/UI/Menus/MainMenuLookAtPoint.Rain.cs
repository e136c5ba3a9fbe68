namespace Quorin.UI;

// It rains before this camera too.
public partial class MainMenuLookAtPoint
{
    public RainSplashView? _rainSplashView;

    bool isRaining;

    public void EnableSplash() => ShowSplash(isRaining = true);
    public void DisableSplash() => ShowSplash(isRaining = false);
    public void SetSplashView(RainSplashView.RainSplashType splashType) => _rainSplashView?.SetView(splashType);

    /// <summary>Whoever plays would see them burst on the floor of his room.</summary>
    void ShowSplash(bool falls) => _rainSplashView?.Object.Active = falls && pauseGameCamera.Object.Active;
}
