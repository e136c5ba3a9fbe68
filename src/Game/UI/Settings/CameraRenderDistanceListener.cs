namespace Quorin.UI.Windows;

/// <summary>Lets a camera see as far as the player chose.</summary>
public sealed class CameraRenderDistanceListener : Component
{
    protected override void OnEnabled()
    {
        SettingsRenderDistanceDropdown.RenderDistanceChanged += Apply;
        Apply();
    }

    protected override void OnDisabled() => SettingsRenderDistanceDropdown.RenderDistanceChanged -= Apply;

    void Apply()
    {
        if (SettingsGameManager.Instance?.settingsGame is { } settings && Object.Get<Camera>() is { } camera)
            camera.Far = SettingsRenderDistanceDropdown.GetCameraFarClipPlane(settings.renderDistance);
    }
}
