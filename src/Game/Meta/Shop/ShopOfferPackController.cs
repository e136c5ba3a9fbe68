namespace Quorin;

public class ShopOfferPackController : SavableSingleton<ShopOfferPackController>
{
    public void ResetSaveDate() { }
    public void ResetEventsOtherOffers() { }
}
