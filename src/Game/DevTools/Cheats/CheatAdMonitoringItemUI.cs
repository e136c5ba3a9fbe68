namespace Quorin.UI.Windows;

/// <summary>Row for one place where ads can appear: whether it is on, its delay, the shared timer, and whether an ad could be shown now.</summary>
public sealed class CheatAdMonitoringItemUI : Component
{
    AdsRemote _adsRemote = null!;
    Label _localTimerText = null!, _canShowAdsNow = null!;

    public static void Add(Element list, AdsRemote adsRemote)
    {
        var row = list.Row(height: 40);
        Cell(adsRemote.RemoteConfigName).Growing();
        Cell(OnOrOff(adsRemote.Enabled)).Wide(90);
        Cell($"{adsRemote.RemoteTimeout}").Wide(90);
        row.Object.Add(new CheatAdMonitoringItemUI { _adsRemote = adsRemote, _localTimerText = Cell("").Wide(90), _canShowAdsNow = Cell("").Wide(90) });

        Label Cell(string text) => row.Text(text, Theme.SmallSize).Fitting(width: false);
    }

    protected override void OnFrame()
    {
        _localTimerText.Text = $"{AdManager.Instance.Timer:0}";
        _canShowAdsNow.Text = OnOrOff(AdManager.Instance.CanShowInterstitialVideo(_adsRemote.Type));
    }

    static string OnOrOff(bool isOn) => Texts.Get(isOn ? "Settings/On" : "Settings/Off");
}
