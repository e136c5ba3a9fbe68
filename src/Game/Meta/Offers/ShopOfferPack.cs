namespace Quorin;

/// <summary>A pack that is recommended once, when its moment has come.</summary>
public sealed class ShopOfferPack
{
    public ItemPackType type;

    /// <summary>It has been recommended.</summary>
    public bool activatedLater;
    public OfferEventData[] eventsOffer = [];

    /// <summary>A level once reached stays reached.</summary>
    public void Reset()
    {
        activatedLater = false;
        foreach (var condition in eventsOffer)
            if (condition.EventType is not (OfferEventType.PlayerLevelReached_6 or OfferEventType.PlayerLevelReached_8 or OfferEventType.PlayerLevelReached_15)) condition.Reset();
    }
}
