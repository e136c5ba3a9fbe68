namespace Quorin;

/// <summary>Badges for newly unlocked building pieces. The hammer shows how many of them need no blueprint.</summary>
public sealed class BuildingNotificationController : RecipeNotificationController<BuildingNotificationController>
{
    public bool encryptData = true;

    protected override string FileName => "buildNotifications";
    protected override RecipeWindow? Window => BaseUIManager.Instance?.BuildingWindow;
    protected override bool IsEncrypted => encryptData;

    public int CountNewBuildings() => CountNewPlain;
    public int CountNewBlueprints() => CountNewFromBlueprints;
    public bool IsNewBuild(ItemType item) => News.Contains(item);
    public void AddKnowBuild(ItemType item) => AddKnown(item);
    public void RemoveKnowBuild(ItemType item) => Forget(item);

    public override void UpdateView()
    {
        BaseUIManager.Instance?.BottomPanelWindow.UpdateViewAllSlots();
        base.UpdateView();
    }

    protected override bool NeedsBlueprint(ItemType item) => DatabaseItem.Instance.NeedBlueprint_Building(item);
}
