namespace Quorin.UI.Windows;

public sealed class SettingsFpsLockDropdown : SettingsChoice
{
    static readonly int[] rates = [30, 60, 90, 120];

    protected override bool IsCostly => Settings.fpsLock > 30;

    protected override int Chosen
    {
        get => Math.Min(Math.Max(0, Array.IndexOf(rates, Settings.fpsLock)), translation.Length - 1);
        set => Settings.fpsLock = value >= 0 && value < rates.Length ? rates[value] : rates[0];
    }

    public override void OnSettingsWindowOpened()
    {
        Object.Active = IsShowOption();
        base.OnSettingsWindowOpened();
    }

    protected override void FillingTranslationList() => translation = ["30", "60"];
    protected override void Apply() => Quality.FrameLimit = Settings.fpsLock;
}
