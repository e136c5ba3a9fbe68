namespace Quorin.UI.Windows;

public sealed class SettingsAntiAliasingDropdown : SettingsChoice
{
    static readonly int[] samples = [0, 2, 4, 8];

    protected override bool IsCostly => Settings.AntiAliasing != 0;

    public static void SetQualitySetting(int samples) => Quality.Samples = samples;

    protected override int Chosen
    {
        get => Math.Max(0, Array.IndexOf(samples, Settings.AntiAliasing));
        set => Settings.AntiAliasing = value >= 0 && value < samples.Length ? samples[value] : 0;
    }

    protected override void FillingTranslationList() => translation = Translate("AntiAliasing", "Disabled", "x2", "x4", "x8");
    protected override void Apply() => SetQualitySetting(Settings.AntiAliasing);
}
