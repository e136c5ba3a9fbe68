namespace Quorin.UI.Windows;

public sealed class SettingsRenderDistanceDropdown : SettingsChoice
{
    public static event Action? RenderDistanceChanged;

    /// <summary>How far cameras see, in metres.</summary>
    public static float GetCameraFarClipPlane(RenderDistanceType distance) => distance switch
    {
        RenderDistanceType.Far => 500,
        RenderDistanceType.Middle => 200,
        RenderDistanceType.Near => 100,
        RenderDistanceType.Nearest => 50,
        _ => 3000,
    };

    protected override int Chosen
    {
        get => (int)Settings.renderDistance;
        set => Settings.renderDistance = (RenderDistanceType)value;
    }

    protected override void FillingTranslationList() => translation = Translate("RenderDistance", "Maximum", "Far", "Middle", "Near", "Nearest");
    protected override void Apply() => RenderDistanceChanged?.Invoke();
}
