namespace Quorin.UI.Windows;

/// <summary>Begins or ends any holiday.</summary>
public sealed class CheatHoliday : CheatSubPanel
{
    public SettingsOptionSwitcher overriveValue = null!, _christmasToggle = null!;

    protected override void OnOpen()
    {
        overriveValue.SetOption(HalloweenManager.Instance.model.active, false);
        _christmasToggle.SetOption(ChristmasManager.Instance.model.active, false);
    }

    protected override void BuildBody(Element body)
    {
        overriveValue = body.SwitchOption("Cheats/Halloween", static on => HalloweenManager.Instance.model.active = on);
        _christmasToggle = body.SwitchOption("Cheats/Christmas", static on => ChristmasManager.Instance.model.active = on);
    }
}
