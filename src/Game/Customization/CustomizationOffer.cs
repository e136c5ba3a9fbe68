using Newtonsoft.Json;

namespace Quorin;

/// <summary>Clothes that cost less for a while, as the remote configuration says.</summary>
public class CustomizationOffer : Singleton<CustomizationOffer>
{
    ServerCustomizationItemOffer[] activeOffers = [];

    public void Init()
    {
        var text = RemoteConfig.GetString("CustomizationDiscount", "");
        try
        {
            activeOffers = text == "" ? [] : Json.Read<ServerCustomizationItemOffer[]>(text) ?? [];
        }
        catch (JsonException problem)
        {
            Log.Exception(problem, nameof(CustomizationOffer));
            activeOffers = [];
        }
    }

    /// <summary>Percent. Nobody is paid for taking something.</summary>
    public int GetDiscountItem(string id) => Math.Clamp(Array.Find(activeOffers, offer => offer?.id == id)?.discount ?? 0, 0, 100);

    sealed record ServerCustomizationItemOffer(string id, int discount);
}
