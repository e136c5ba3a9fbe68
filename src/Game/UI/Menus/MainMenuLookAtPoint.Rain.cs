namespace Quorin.UI;

// It rains before this camera too.
public partial class MainMenuLookAtPoint
{
    public RainSplashView? _rainSplashView;

    public void EnableSplash() => _rainSplashView?.Object.Active = true;
    public void DisableSplash() => _rainSplashView?.Object.Active = false;
    public void SetSplashView(RainSplashView.RainSplashType splashType) => _rainSplashView?.SetView(splashType);
}
