namespace Quorin;

/// <summary>Live fish in up to three buckets of sea water.</summary>
public sealed class Aquarium : Component, IStation<SBIAquarium>
{
    public const int MAX_FISH_CAPACITY = 10, MAX_WATER_CAPACITY = 3;

    public SceneObject? bucketAnimTarget, fishSpawnContainer, shine;
    public SceneObject[] waterLevels = [];

    /// <summary>Where fish swim, for each height of the water.</summary>
    public FishMovementZone[] fishMovementZones = [];

    public int waterCapacity;

    readonly List<ItemType> fish = [];
    readonly List<AquariumFishAI> swimming = [];

    public int currentWeight => fish.Sum(static kind => DataOf(kind)?.weight ?? 1);

    /// <summary>One entry for each fish, in the order in which they came.</summary>
    public ItemType[] GetSpawnedFishType() => [.. fish];

    public bool HasFishType(ItemType kind) => DataOf(kind) is not null;
    public bool CanAddWater() => fish.Count == 0 && waterCapacity < MAX_WATER_CAPACITY;
    public bool CanAddFish(ItemType kind) => waterCapacity > 0 && DataOf(kind) is { } known && currentWeight + known.weight <= MAX_FISH_CAPACITY;
    public bool CanTakeFish() => fish.Count > 0;

    public void AddWater()
    {
        waterCapacity = Math.Min(waterCapacity + 1, MAX_WATER_CAPACITY);
        UpdateView();
    }

    public void AddFish(ItemType kind)
    {
        fish.Add(kind);
        Show(kind);
    }

    /// <summary>Chooses a random fish. The seed depends only on the tank's id and contents, so that all machines take out the same one.</summary>
    public ItemType GetRandomFishType(int building)
    {
        ItemType[] kinds = [.. fish.Distinct().Order()];
        var seed = fish.Aggregate(building * 31 + fish.Count, static (sum, kind) => sum * 31 + (int)kind);
        return kinds[new Random(seed).Below(kinds.Length)];
    }

    public void RemoveFish(ItemType kind)
    {
        var last = fish.LastIndexOf(kind);
        if (last < 0) return;

        fish.RemoveAt(last);
        if (swimming.FindLast(one => one.fishType == kind) is not { } swimmer) return;

        swimming.Remove(swimmer);
        Pool.Return(swimmer.Object);
    }

    public void Reset() => Load(new());

    public void Load(SBIAquarium record)
    {
        foreach (var swimmer in swimming) Pool.Return(swimmer.Object);
        swimming.Clear();
        fish.Clear();
        waterCapacity = Math.Clamp(record.waterCapacity, 0, MAX_WATER_CAPACITY);
        fish.AddRange(record.spawnedFishType ?? []);
        foreach (var kind in fish) Show(kind);
        UpdateView();
    }

    public void Save(SBIAquarium record)
    {
        record.waterCapacity = waterCapacity;
        record.spawnedFishType = GetSpawnedFishType();
    }

    static AquariumFish? DataOf(ItemType kind) => Array.Find(GameplayConst.Shared.aquariumFishes, row => row.fishType == kind);

    void Show(ItemType kind)
    {
        if (fishMovementZones.ElementAtOrDefault(waterCapacity - 1) is not { } zone || DataOf(kind) is not { } known) return;
        if (Pool.Take(known.fishTemplate.Name, zone.RandomPoint, Quaternion.Identity, fishSpawnContainer)?.Get<AquariumFishAI>() is not { } swimmer) return;

        swimmer.Init(zone);
        swimming.Add(swimmer);
    }

    void UpdateView()
    {
        for (var i = 0; i < waterLevels.Length; i++) waterLevels[i].Active = i + 1 == waterCapacity;
        shine?.Active = waterCapacity > 0;
    }
}
