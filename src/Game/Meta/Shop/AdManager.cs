using System.Collections;

namespace Quorin;

/// <summary>Ads, of which there are none here: every request is answered "not shown".</summary>
public class AdManager : SimpleSingleton<AdManager>
{
    public bool CanShowRewardedVideo => Platform.Ads.IsRewardedReady;

    public IEnumerator Init()
    {
        yield break;
    }

    public bool CanShowInterstitialVideo(AdsRemoteType placement) => false;
    public void ShowInterstetialAd(AdsRemoteType placement, bool checkPaidUser = true, Action<bool>? callback = null) => callback?.Invoke(false);
    public void ShowRewarded(Action<bool>? callback) => Platform.Ads.ShowRewarded(earned => callback?.Invoke(earned));
}
