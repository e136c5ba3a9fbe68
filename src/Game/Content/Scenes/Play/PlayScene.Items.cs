namespace Quorin;

public static partial class PlayScene
{
    static void AddItems(SceneObject managers)
    {
        managers.Add<CraftNotificationController>();
        managers.Add<BuildingNotificationController>();
    }
}
