namespace Quorin.Tests;

public sealed class AdTests : IDisposable
{
    readonly AdClient ads = new();
    readonly List<bool> answers = [];
    readonly Playthrough game = Playthrough.Start();

    public AdTests() => Platform.Ads = ads;

    static AdManager Manager => AdManager.Instance;

    public void Dispose()
    {
        Platform.Ads = new NoAds();
        game.Dispose();
    }

    void Ask(AdsRemoteType placement, bool checkPaidUser = true) => Manager.ShowInterstetialAd(placement, checkPaidUser, answers.Add);

    [Fact]
    public void EveryRequestIsAnsweredOnce()
    {
        Ask(AdsRemoteType.UseBed);
        Ask(AdsRemoteType.None);
        Manager.ShowRewarded(answers.Add);
        Assert.Equal([false, false, false], answers);

        ads.IsInterstitialReady = ads.IsRewardedReady = true;
        answers.Clear();
        Ask(AdsRemoteType.UseBed);
        Assert.True(LobbyController.PreventDisconnectTimeout);
        Assert.Empty(answers);
        Manager.ShowRewarded(earned => answers.Add(!earned));
        ads.Close(0, true);
        ads.Close(0, true);
        ads.Close(1, false);
        Assert.Equal([true, true], answers);
        Assert.False(LobbyController.PreventDisconnectTimeout);
    }

    [Fact]
    public void InterruptionsKeepTheirDistanceAndSpareThosePlayersWhoPaid()
    {
        ads.IsInterstitialReady = true;
        Ask(AdsRemoteType.UseBed);
        ads.Close(0, true);
        Ask(AdsRemoteType.FishCatch);
        Assert.Equal([true, false], answers);
        Assert.Single(ads.Shown);

        game.Run(301);
        Assert.True(Manager.CanShowInterstitialVideo(AdsRemoteType.FreeItemCraft));
        RaroZuzizorar.Instance.ChangePaidUser(true);
        Ask(AdsRemoteType.FishCatch);
        Assert.Equal([true, false, true], answers);
        Assert.Single(ads.Shown);
        Ask(AdsRemoteType.FreeItemCraft, checkPaidUser: false);
        Assert.Equal(2, ads.Shown.Count);
    }

    [Fact]
    public void WhoeverWatchesAFilmAfterHisDeathKeepsHisThings()
    {
        ads.IsRewardedReady = true;
        game.BeginNewGame();
        game.Player.Inventory.AddItem(ItemType.Planks, 7, hotBarInclude: false);
        foreach (var (death, earned) in new[] { true, false }.Index())
        {
            game.Player.PlayerDamagable.TakeFlatDamage(100, AbstractDamagable.DamageType.FireRaft);
            game.RunUntil(() => game.State == GameState.Dead);
            game.Ui.DeadWindow.Button_Continue_WithItems();
            ads.Close(death, earned);
            game.Run(1);
            Assert.Equal((GameState.InGame, earned ? 7 : 0), (game.State, game.Player.Inventory.GetCountAtInventory(ItemType.Planks)));
        }
    }

    [Fact]
    public void AfterFiveGiftsThereIsAPauseThatOutlivesTheRun()
    {
        ads.IsRewardedReady = true;
        var button = new SceneObject("Ad").Add(new ShowAdsReward { currencyType = CurrencyType.Money, countAddCurrency = 3 });
        var before = MoneyManager.Instance.boughtGame.Money;
        for (var i = 0; i < 6; i++)
        {
            button.Button_WatchAd();
            ads.Close(i, earned: i > 0);
        }
        Assert.Equal(before + 15, MoneyManager.Instance.boughtGame.Money);
        Assert.Equal(0, AdsLimiter.Instance.GetTimer(CurrencyType.MoneyTrade));
        Assert.Equal(AdsLimiter.TIMEOUT_PEARLS_REWARDED_ADS, AdsLimiter.Instance.GetTimer(CurrencyType.Money));

        game.Restart();
        Assert.InRange(AdsLimiter.Instance.GetTimer(CurrencyType.Money), 21500, 21600);
        AdsLimiter.Instance.model.timeoutPearls = 0.1f;
        game.Run(1);
        Assert.Equal((0, 5), (AdsLimiter.Instance.GetTimer(CurrencyType.Money), AdsLimiter.Instance.model.canShowRewarded_Pearls));
    }
}
