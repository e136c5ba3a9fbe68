using System.Collections;

namespace Quorin;

/// <summary>Fog as the player wants it, and as dense as the place asks for.</summary>
public sealed class FogSettingsListener : Component
{
    protected override void OnEnabled()
    {
        SettingsWindow.FogSettingChanged += SetFog;
        SetFog(SettingsGameManager.Instance.OrNull()?.settingsGame?.fog ?? true);
    }

    protected override void OnDisabled() => SettingsWindow.FogSettingChanged -= SetFog;

    protected override void OnStarted() => Run(FitIsland());

    static void SetFog(bool value) => Atmosphere.HasFog = value;

    static IEnumerator FitIsland()
    {
        yield return Wait.Until(static () => IslandManager.Instance is { CurrentIslandData: not null });
        (Atmosphere.FogStart, Atmosphere.FogEnd) =
            IslandManager.Instance.loadedIslandType == IslandRouteListData.IslandType.ChristmasIsland1 ? (50, 255) : (15, 50);
    }
}
