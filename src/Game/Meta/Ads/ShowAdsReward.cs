namespace Quorin;

/// <summary>Pays for a watched ad. The counter grows when the coin lands in it.</summary>
public sealed class ShowAdsReward : Component
{
    public static event Action<CurrencyType>? RewardAdsShowed;

    public CurrencyType currencyType;
    public int countAddCurrency, oldUserAddCurrency;
    public bool isSplitForOldUser;

    /// <summary>Where the coin starts, where it lands, and what it flies over.</summary>
    public Element watchAds = null!, window = null!;
    public Label counter = null!;

    /// <summary>Blocks the shop while the ad is on its way.</summary>
    public SceneObject? waiting;

    static MoneyManager Purse => MoneyManager.Instance;

    public int GetCountAdd() =>
        isSplitForOldUser && RaroZuzizorar.Instance is { IsNewUser: false } ? oldUserAddCurrency : countAddCurrency;

    public void Button_WatchAd()
    {
        waiting.OrNull()?.Active = true;
        AdManager.Instance.ShowRewarded(earned =>
        {
            waiting.OrNull()?.Active = false;
            if (earned) Grant(GetCountAdd());
        });
    }

    void Grant(int count)
    {
        var isPearls = currencyType == CurrencyType.Money;
        if (isPearls) Purse.AddMoney(count, false);
        else Purse.AddMoneyTrade(count, false);
        if (isPearls) RaroZuzizorar.Instance?.UpdateProfileAdsPearls(count);
        RaroZuzizorar.Instance?.ReportOnWatchAds();
        AudioManager.Instance?.PlayPurchase();
        Thank(isPearls, count);
        RewardAdsShowed?.Invoke(currencyType);
    }

    void Thank(bool isPearls, int count)
    {
        var messages = TopMessagingInfoController.Instance;
        if (isPearls) messages?.ShowMessage_Shop_AddPearl(count, messages.shopContainer!);
        else messages?.ShowMessage_Shop_AddShellPearl(count);

        if (ParticleManager.Instance is not { } effects || !counter.IsAlive()) Tell();
        else effects.FlyItemUI(watchAds, counter, 1, isPearls ? Currency.Pearls.Icon : Currency.Shells.Icon, count, window, Tell);

        // The balance is told anew, so a counter that was closed meanwhile is right too.
        void Tell()
        {
            if (isPearls) Purse.AddMoney(0, true);
            else Purse.AddMoneyTrade(0, true);
        }
    }
}
