namespace Quorin;

/// <summary>Halloween on the raft; off unless a remote value says otherwise.</summary>
public class HalloweenManager : SavableSingleton<HalloweenManager>
{
    public SeasonModel model = new();

    public bool CanShowGiftWindow => false;

    public void Init() => initialized = true;
    public bool IsActiveHalloweenEvent() => model.active;
    public void OnTakeHalloweenGift() { }
    public void OnNewDraftItemHalloweenAdded(ItemType itemType) => model.Learn(itemType);
}
