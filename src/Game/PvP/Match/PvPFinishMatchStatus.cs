namespace Quorin;

/// <summary>How a match ended for the player at this machine.</summary>
public enum PvPFinishMatchStatus { Victory, Defeat, Draw }
