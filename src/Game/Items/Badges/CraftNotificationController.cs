namespace Quorin;

/// <summary>Badges for newly unlocked things that can be made by hand.</summary>
public sealed class CraftNotificationController : RecipeNotificationController<CraftNotificationController>
{
    public NotificationCounterUI[] notificationContainers = [];

    protected override string FileName => "craftNotifications";
    protected override RecipeWindow? Window => BaseUIManager.Instance?.CraftingWindow;

    public bool IsNewCraft(ItemType item) => News.Contains(item);
    public void AddKnowCraft(ItemType item) => AddKnown(item);
    public void RemoveKnowCraft(ItemType item) => Forget(item);

    protected override void OnStarted()
    {
        base.OnStarted();
        if (BaseUIManager.Instance?.craftButton.Object.InChildren<NotificationCounterUI>(inactive: true) is { } counter) notificationContainers = [counter];
    }

    public override void UpdateView()
    {
        foreach (var counter in notificationContainers) counter.UpdateView(News.Count);
        base.UpdateView();
    }

    protected override bool NeedsBlueprint(ItemType item) => DatabaseItem.Instance.NeedBlueprint_Crafting(item);
}
