namespace Quorin.Engine;

public sealed class NoAds : IAds
{
    public bool IsInterstitialReady => false;
    public bool IsRewardedReady => false;
    public void ShowInterstitial(Action<bool> done) => done(false);
    public void ShowRewarded(Action<bool> done) => done(false);
}
