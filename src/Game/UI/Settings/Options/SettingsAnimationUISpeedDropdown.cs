namespace Quorin.UI.Windows;

public sealed class SettingsAnimationUISpeedDropdown : SettingsChoice
{
    public static event Action<float>? AnimationUISpeedChanged;

    public static int GetSpedAnimationMultiplayer(AnimationSpeedUIType speed) => speed switch
    {
        AnimationSpeedUIType.Fast => 2,
        AnimationSpeedUIType.Off => 1000,
        _ => 1,
    };

    protected override int Chosen
    {
        get => (int)Settings.animationUISpeed;
        set => Settings.animationUISpeed = (AnimationSpeedUIType)value;
    }

    protected override void FillingTranslationList() => translation = Translate("AnimationSpeedUI", "Normal", "Fast", "Off");
    protected override void Apply() => AnimationUISpeedChanged?.Invoke(GetSpedAnimationMultiplayer(Settings.animationUISpeed));
}
