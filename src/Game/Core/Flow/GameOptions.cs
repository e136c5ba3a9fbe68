namespace Quorin;

/// <summary>How the game should begin; what is null is left to the game.</summary>
public sealed record GameOptions(string? Scene = null, TimeSpan? TimeOfDay = null, bool Touch = false, bool InWindow = false);
