namespace Quorin.UI.Windows;

public sealed class SettingsLodBiasDropdown : SettingsChoice
{
    public static void SetQualitySetting(LodBiasType bias) => DetailReach.SetLodBias(bias);

    protected override int Chosen
    {
        get => (int)Settings.lodBias;
        set => Settings.lodBias = (LodBiasType)value;
    }

    protected override void FillingTranslationList() => translation = Translate("LodBias", "Far", "Normal", "Near");
    protected override void Apply() => SetQualitySetting(Settings.lodBias);
}
