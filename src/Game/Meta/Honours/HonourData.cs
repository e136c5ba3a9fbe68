namespace Quorin;

/// <summary>By which names the services of each platform know an achievement.</summary>
public sealed record AchievementData(AchievementType type, string steamdId = "", string googleId = "", string iosId = "", string huaweiId = "");

/// <summary>By which names the services of each platform know a list of best players.</summary>
public sealed record LeaderboardData(LeaderboardType type, string steamdId = "", string googleId = "", string iosId = "", string huaweiId = "");
