using Newtonsoft.Json;

namespace Quorin;

/// <summary>What a battery of the island scanner remembers: how many routes it can still print.</summary>
public sealed class IslandScannerBatterySaveData
{
    public int batteryCapacity, batteryMaxCapacity;

    /// <summary>Null for a text that says nothing about a battery.</summary>
    public static IslandScannerBatterySaveData? Read(string? text)
    {
        try
        {
            return Json.Read<IslandScannerBatterySaveData>(text ?? "");
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
