namespace Quorin.UI.Windows;

// Pearls or shells for watching an ad. Hidden where there are no ads.
public partial class ShopWindow
{
    readonly List<SceneObject> adPlaces = [];

    void AddAd(Element page, CurrencyType currency, int count, Label counter)
    {
        var place = page.Row(name: "Ad");
        var reward = new ShowAdsReward { currencyType = currency, countAddCurrency = count, window = page.Parent!, counter = counter };
        var button = place.Button("Shop/WatchAd", reward.Button_WatchAd).Growing();
        button.Object.InChildren<Label>(inactive: true)!.SetKey("Shop/WatchAd", count);
        reward.watchAds = button.Element;
        var time = place.Text("", 28).Growing();
        time.Align = TextAlign.Centre;
        place.Object.Add(reward);
        place.Object.Add(new AdRewardTimeoutListener { _currencyType = currency, showAdsButton = button.Object, timeoutObj = time.Object, timeoutText = time });
        adPlaces.Add(place.Object);
        place.Object.Active = false;
    }

    void ShowAds()
    {
        foreach (var place in adPlaces)
        {
            place.Active = AdManager.Instance is { CanShowRewardedVideo: true };
            place.Get<ShowAdsReward>()!.waiting = packing;
        }
    }
}
