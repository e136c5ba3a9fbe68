namespace Quorin.UI.Windows;

public sealed class SettingsModelQualityDropdown : SettingsChoice
{
    public static void SetQualitySetting(ModelQualityType quality) => DetailReach.SetModelQuality(quality);

    protected override int Chosen
    {
        get => (int)Settings.modelQuality;
        set => Settings.modelQuality = (ModelQualityType)value;
    }

    protected override void FillingTranslationList() => translation = Translate("ModelQuality", "High", "Medium", "Low");
    protected override void Apply() => SetQualitySetting(Settings.modelQuality);
}
