namespace Quorin;

public enum LeaderboardType { PvPKills, PvPDMWins, PvPTDMWins, PvPCTFWins, PvPFreeModeWins }
