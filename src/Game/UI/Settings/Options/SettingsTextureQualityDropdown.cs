namespace Quorin.UI.Windows;

public sealed class SettingsTextureQualityDropdown : SettingsChoice
{
    public static void SetQualitySettings(TextureQualityType quality)
    {
        if (quality <= TextureQualityType.Low) Quality.Textures = (TextureQuality)quality;
    }

    protected override int Chosen
    {
        get => (int)Settings.textureQuality;
        set => Settings.textureQuality = (TextureQualityType)value;
    }

    protected override void FillingTranslationList() => translation = Translate("TextureQuality", "High", "Medium", "Low");
    protected override void Apply() => SetQualitySettings(Settings.textureQuality);
}
