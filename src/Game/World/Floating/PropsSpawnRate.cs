namespace Quorin;

/// <summary>What floats, and how often, for players up to a level.</summary>
public sealed record PropsSpawnRate(int playerLevelMax, Dictionary<WaterPickableType, int> spawnRate);
