namespace Quorin;

public readonly record struct LeaderboardEntry(int GlobalRank, string Nickname, int Score);
