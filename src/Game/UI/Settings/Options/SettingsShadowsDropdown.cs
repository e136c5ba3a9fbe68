namespace Quorin.UI.Windows;

public sealed class SettingsShadowsDropdown : SettingsChoice
{
    protected override bool IsCostly => Settings.Shadows != ShadowsType.Disabled;

    public static void SetQualitySettings(ShadowsType shadows) => Quality.Shadows = shadows switch
    {
        ShadowsType.Soft => ShadowQuality.Soft,
        ShadowsType.HardOnly => ShadowQuality.Hard,
        _ => ShadowQuality.Off,
    };

    protected override int Chosen
    {
        get => (int)Settings.Shadows;
        set => Settings.Shadows = value is 1 or 2 ? (ShadowsType)value : ShadowsType.Disabled;
    }

    protected override void FillingTranslationList() => translation = Translate("Shadows", "Disabled", "HardOnly", "All");
    protected override void Apply() => SetQualitySettings(Settings.Shadows);
}
