namespace Quorin;

/// <summary>Where menus reach the lists of best players.</summary>
public sealed class LeaderboardsManager : SimpleSingleton<LeaderboardsManager>
{
    /// <summary>Of others; stays empty as long as no service tells about them.</summary>
    public readonly Dictionary<LeaderboardType, List<LeaderboardEntry>> downloadedLeaderboards = [];

    public void UpdateScore(LeaderboardType type, int score) => GameServicesManager.Instance?.UpdateScore(type, score);
    public void ShowLeaderboards() => GameServicesManager.Instance?.ShowLeaderboardsUI();
}
