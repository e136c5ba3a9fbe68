namespace Quorin;

/// <summary>Badges for things that can be made by hand.</summary>
public sealed class CraftNotificationController : RecipeNotificationController<CraftNotificationController>
{
    public NotificationCounterUI[] notificationContainers = [];

    protected override string FileName => "craftNotifications";

    public bool IsNewCraft(ItemType item) => News.Contains(item);
    public void AddKnowCraft(ItemType item) => AddKnown(item);
    public void RemoveKnowCraft(ItemType item) => Forget(item);

    public override void UpdateView()
    {
        foreach (var counter in notificationContainers) counter.UpdateView(News.Count);
        base.UpdateView();
    }

    protected override bool NeedsBlueprint(ItemType item) => DatabaseItem.Instance.NeedBlueprint_Crafting(item);
}
