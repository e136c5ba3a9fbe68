namespace Quorin;

public static partial class PlayScene
{
    static void AddServices(BaseUIManager ui, SceneObject windows)
    {
        ui.SendBugReportWindow = windows.Window(new SendBugReportWindow(), WindowOrder.Menu);
        ui.SupportWindow = windows.Window(new SupportWindow { isNotice = true }, WindowOrder.Popup);
        ui.AchievementsWindow = windows.Window(new AchievementsWindow(), WindowOrder.Settings);
        ui.LeaderboardsWindow = windows.Window(new LeaderboardsWindow(), WindowOrder.Settings);
    }
}
