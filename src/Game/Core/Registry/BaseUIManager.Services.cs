namespace Quorin;

// Windows of the services around the game.
public partial class BaseUIManager
{
    public AchievementsWindow AchievementsWindow = null!;
    public LeaderboardsWindow LeaderboardsWindow = null!;
}
