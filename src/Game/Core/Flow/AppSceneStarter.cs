namespace Quorin;

/// <summary>Begins play when the survival scene stands.</summary>
public class AppSceneStarter : Component
{
    public int ResetOfferTotalDays => RemoteConfig.GetInt("ResetOfferTotalDays", 15);

    protected override void OnStarted()
    {
        // A world that cannot be shown must not keep the menu shut: another slot may be well.
        z_SaveStore.Attempt(SaveLoadManager.Instance.Init);
        GameManager.Instance.Init();
        PropsController.Instance?.Init();
        ResetOffersIfLongDontEnterGame();
    }

    void ResetOffersIfLongDontEnterGame()
    {
        if (RaroZuzizorar.Instance is not { } analytics) return;

        var now = DateTime.Now;
        if ((now - Calendar.Read(analytics.Data.dateStartGame, now)).TotalDays > ResetOfferTotalDays)
        {
            ShopOfferPackController.Instance?.ResetSaveDate();
            SmartOfferItemsController.Instance?.ResetSmartOffers();
        }
        analytics.Data.dateStartGame = Calendar.Write(now);
    }
}
