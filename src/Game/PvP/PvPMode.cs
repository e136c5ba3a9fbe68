namespace Quorin;

/// <summary>Kinds of match. Rooms publish the number.</summary>
public enum PvPMode { DM, TDM, CTF, FreeMode }
