namespace Quorin.UI.Windows;

public sealed record CustomResolution(int Width, int Height)
{
    public bool IsNative => SettingsGameManager.Instance.settingsGame is { } settings
        && (Width, Height) == (settings.nativeResolutionWidth, settings.nativeResolutionHeight);
}
