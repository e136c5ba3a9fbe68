namespace Quorin;

/// <summary>A platform without achievements.</summary>
public sealed class SwitchSocialManager : Component, ISocialManager
{
    bool isInitialized;

    public bool IsInitialized() => isInitialized;
    public bool IsAuthenticated() => false;

    public void Auth(LeaderboardData[] leaderboards, AchievementData[] achievements, Action? onSuccess, Action? onError)
    {
        isInitialized = true;
        onSuccess?.Invoke();
    }

    public void ShowAchievementsUI() { }
    public void UnlockAchievement(AchievementType type) { }
    public void ResetAllAchievements() { }
    public void ShowLeaderboardsUI() { }
    public void UpdateScore(LeaderboardType type, int score) { }
}
