namespace Quorin;

/// <summary>How the game should begin; what is null is left to the game.</summary>
/// <param name="Story">A new game begins with its film and its tutorial. Tests and scripts go straight to the raft.</param>
public sealed record GameOptions(string? Scene = null, TimeSpan? TimeOfDay = null, bool Touch = false, bool InWindow = false, bool Story = false);
