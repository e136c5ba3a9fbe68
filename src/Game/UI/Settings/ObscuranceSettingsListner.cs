namespace Quorin.UI.Windows;

/// <summary>Darkens corners as the player chose.</summary>
public sealed class ObscuranceSettingsListner : Component
{
    protected override void OnEnabled()
    {
        if (SettingsGameManager.Instance?.settingsGame is { } settings) SetSaoValue(settings.ssaoEnabled);
        SettingsWindow.SSAOSettingChanged += SetSaoValue;
    }

    protected override void OnDisabled() => SettingsWindow.SSAOSettingChanged -= SetSaoValue;

    static void SetSaoValue(bool value) => Quality.AmbientOcclusion = value;
}
