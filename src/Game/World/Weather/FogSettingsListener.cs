using System.Collections;

namespace Quorin;

/// <summary>Fog as the player wants it, and as dense as the place asks for.</summary>
public sealed class FogSettingsListener : Component
{
    const float ThickShare = 0.45f;

    /// <summary>Metres at which things begin to pale, and at which they are gone.</summary>
    (float Start, float End) usual = (15, 250);
    (float Start, float End)? ofPlace;

    static SettingsGame? Settings => SettingsGameManager.Instance?.settingsGame;

    protected override void OnEnabled()
    {
        SettingsWindow.FogSettingChanged += SetFog;
        SettingsWindow.AdvancedFogSettingChanged += SetThick;
        SettingsRenderDistanceDropdown.RenderDistanceChanged += Fit;
        SetFog(Settings?.fog ?? true);
        Fit();
    }

    protected override void OnDisabled()
    {
        SettingsRenderDistanceDropdown.RenderDistanceChanged -= Fit;
        SettingsWindow.FogSettingChanged -= SetFog;
        SettingsWindow.AdvancedFogSettingChanged -= SetThick;
    }

    protected override void OnStarted() => Run(FitIsland());

    static void SetFog(bool value) => Atmosphere.HasFog = value;

    /// <summary>For a place that is foggy whatever the weather; null for none.</summary>
    public void FitPlace((float Start, float End)? sight)
    {
        ofPlace = sight;
        Fit();
    }

    void Fit() => SetThick(Settings?.advancedFog ?? false);

    /// <summary>Where the eye ends, the sea must have faded.</summary>
    void SetThick(bool value)
    {
        var share = value ? ThickShare : 1;
        var sight = SettingsRenderDistanceDropdown.GetCameraFarClipPlane(Settings?.renderDistance ?? RenderDistanceType.Far);
        var (start, end) = ofPlace ?? usual;
        (Atmosphere.FogStart, Atmosphere.FogEnd) = (start * share, MathF.Min(end * share, sight));
    }

    /// <summary>Land must be seen from the sea, whole, however large it is. Snow makes the air thicker.</summary>
    IEnumerator FitIsland()
    {
        yield return Wait.Until(static () => IslandManager.Instance?.CurrentIslandData.IsAlive() ?? false);
        usual = IslandManager.Instance.loadedIslandType == IslandRouteListData.IslandType.ChristmasIsland1 ? (30, 420) : (40, 700);
        Fit();
    }
}
