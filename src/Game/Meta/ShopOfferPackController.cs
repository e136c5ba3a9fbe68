namespace Quorin;

public partial class ShopOfferPackController : SavableSingleton<ShopOfferPackController>
{
    public void ResetSaveDate() { }
    public void ResetEventsOtherOffers() { }
}
