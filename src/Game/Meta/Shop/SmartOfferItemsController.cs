namespace Quorin;

/// <summary>Offers of the shop that appear when something happened often enough.</summary>
public class SmartOfferItemsController : SavableSingleton<SmartOfferItemsController>
{
    /// <summary>Durable tools the player bought; they come along into every world.</summary>
    public List<SmartOfferItem> playerSmartItems = [];

    public void Init() => initialized = true;
    public int GetCountActive() => 0;
    public void OnFiredEvent(OfferEventType type) { }
    public void TryActivateDiscount_Pearl5() { }
    public void ResetSmartOffers() { }

    public void OnDamageItem(ItemType itemType, int damage)
    {
        if (playerSmartItems.Find(item => item.propID == itemType) is { } item) item.propCond -= damage;
        playerSmartItems.RemoveAll(owned => owned.propCond < 1);
    }

    public void OnDropItem(ItemType itemType)
    {
        var first = playerSmartItems.FindIndex(item => item.propID == itemType);
        if (first >= 0) playerSmartItems.RemoveAt(first);
    }
}
