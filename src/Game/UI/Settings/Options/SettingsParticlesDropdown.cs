namespace Quorin.UI.Windows;

public sealed class SettingsParticlesDropdown : SettingsChoice
{
    public static event Action? ParticlesSettingsChanged;

    protected override int Chosen
    {
        get => (int)Settings.particles;
        set => Settings.particles = (ParticlesType)value;
    }

    protected override void FillingTranslationList() => translation = Translate("Particles", "All", "Small", "Off");
    protected override void Apply() => ParticlesSettingsChanged?.Invoke();
}
