namespace Quorin;

/// <summary>Christmas on the raft; off unless a remote value says otherwise.</summary>
public class ChristmasManager : SavableSingleton<ChristmasManager>
{
    public SeasonModel model = new();

    public bool IsActiveEvent => model.active;

    public void Init() => initialized = true;
    public void TryOpenWindow(Action? next) => next?.Invoke();
    public void UnlockFreeCustomizations() { }
    public void OnBuildChristmasTree() { }
    public void OnNewDraftItemAdded(ItemType itemType) => model.Learn(itemType);
}
