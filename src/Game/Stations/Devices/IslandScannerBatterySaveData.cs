namespace Quorin;

/// <summary>What a battery of the island scanner remembers: how many routes it can still print.</summary>
public sealed class IslandScannerBatterySaveData
{
    public int batteryCapacity, batteryMaxCapacity;
}
