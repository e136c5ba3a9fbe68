namespace Quorin;

public sealed class Aquarium : Component, IStation<SBIAquarium>
{
    readonly List<ItemType> fish = [];

    public int waterCapacity;

    /// <summary>One entry a fish, in the order in which they came.</summary>
    public ItemType[] GetSpawnedFishType() => [.. fish];

    public void Reset() => Load(new());

    public void Load(SBIAquarium record)
    {
        waterCapacity = record.waterCapacity;
        fish.Clear();
        fish.AddRange(record.spawnedFishType ?? []);
    }

    public void Save(SBIAquarium record)
    {
        record.waterCapacity = waterCapacity;
        record.spawnedFishType = GetSpawnedFishType();
    }
}
