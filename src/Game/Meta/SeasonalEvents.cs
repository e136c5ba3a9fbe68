namespace Quorin;

/// <summary>Christmas on the raft; off unless a remote value says otherwise.</summary>
public partial class ChristmasManager : SavableSingleton<ChristmasManager>
{
    public SeasonModel model = new();

    public bool IsActiveEvent => model.active;

    public void Init() => initialized = true;
    public void TryOpenWindow(Action? next) => next?.Invoke();
    public void UnlockFreeCustomizations() { }
    public void OnBuildChristmasTree() { }
    public void OnNewDraftItemAdded(ItemType itemType) => model.Learn(itemType);
}

/// <summary>Halloween on the raft; off unless a remote value says otherwise.</summary>
public partial class HalloweenManager : SavableSingleton<HalloweenManager>
{
    public SeasonModel model = new();

    public bool CanShowGiftWindow => false;

    public void Init() => initialized = true;
    public bool IsActiveHalloweenEvent() => model.active;
    public void OnTakeHalloweenGift() { }
    public void OnNewDraftItemHalloweenAdded(ItemType itemType) => model.Learn(itemType);
}

public sealed class SeasonModel
{
    public bool active;

    /// <summary>Blueprints learned during the event; the player knows them in every world.</summary>
    public List<ItemType> learnedDrafts = [];

    public void Learn(ItemType draft)
    {
        if (!learnedDrafts.Contains(draft)) learnedDrafts.Add(draft);
    }
}
