namespace Quorin;

static class ServiceCommands
{
    [ConsoleCommand("honour", "earns an achievement: honour FISHER")]
    static void Honour(AchievementType achievement) => GameServicesManager.Instance.UnlockAchievement(achievement);

    [ConsoleCommand("scores", "shows the player's best numbers")]
    static void Scores() => GameServicesManager.Instance.ShowLeaderboardsUI();
}
