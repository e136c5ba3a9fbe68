namespace Quorin.UI.Windows;

/// <summary>One place where an ad may come.</summary>
public sealed class CheatAdMonitoringItemUI : Component
{
    Label _canShowAdsNow = null!;
    AdsRemoteType placement;

    public static void Add(Element list, AdsRemoteType placement)
    {
        var row = list.Row(height: 40);
        row.Text($"{placement}", Theme.SmallSize).Growing();
        row.Object.Add(new CheatAdMonitoringItemUI { placement = placement, _canShowAdsNow = row.Text("", Theme.SmallSize) });
    }

    protected override void OnFrame() => _canShowAdsNow.Key = AdManager.Instance.CanShowInterstitialVideo(placement) ? "Settings/On" : "Settings/Off";
}
