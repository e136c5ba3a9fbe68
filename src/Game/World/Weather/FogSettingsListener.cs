using System.Collections;

namespace Quorin;

/// <summary>Fog as the player wants it, and as dense as the place asks for.</summary>
public sealed class FogSettingsListener : Component
{
    const float ThickShare = 0.45f;

    /// <summary>Metres at which things begin to pale, and at which they are gone.</summary>
    (float Start, float End) usual = (15, 250);

    static SettingsGame? Settings => SettingsGameManager.Instance?.settingsGame;

    protected override void OnEnabled()
    {
        SettingsWindow.FogSettingChanged += SetFog;
        SettingsWindow.AdvancedFogSettingChanged += SetThick;
        SetFog(Settings?.fog ?? true);
        SetThick(Settings?.advancedFog ?? false);
    }

    protected override void OnDisabled()
    {
        SettingsWindow.FogSettingChanged -= SetFog;
        SettingsWindow.AdvancedFogSettingChanged -= SetThick;
    }

    protected override void OnStarted() => Run(FitIsland());

    static void SetFog(bool value) => Atmosphere.HasFog = value;

    void SetThick(bool value)
    {
        var share = value ? ThickShare : 1;
        (Atmosphere.FogStart, Atmosphere.FogEnd) = (usual.Start * share, usual.End * share);
    }

    /// <summary>Land must be seen from the sea, whole, however large it is. Snow makes the air thicker.</summary>
    IEnumerator FitIsland()
    {
        yield return Wait.Until(static () => IslandManager.Instance?.CurrentIslandData.IsAlive() ?? false);
        usual = IslandManager.Instance.loadedIslandType == IslandRouteListData.IslandType.ChristmasIsland1 ? (30, 420) : (40, 700);
        SetThick(Settings?.advancedFog ?? false);
    }
}
