namespace Quorin.Engine;

public interface IAds
{
    bool IsInterstitialReady { get; }
    bool IsRewardedReady { get; }

    /// <summary>Answers whether it was shown.</summary>
    void ShowInterstitial(Action<bool> done);

    /// <summary>Answers whether the reward was earned.</summary>
    void ShowRewarded(Action<bool> done);
}
