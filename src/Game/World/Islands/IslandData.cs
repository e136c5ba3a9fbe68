namespace Quorin.Island;

/// <summary>The root of an island. Coming to life it fills some of its places, the same ones on every machine.</summary>
public sealed class IslandData : Component
{
    /// <summary>Where the kayak lands and the player steps ashore.</summary>
    [Wired("Spawners/KayakSpawner")] public SceneObject kayakSpawner = null!;
    [Wired("Spawners/PlayerSpawner")] public SceneObject playerSpawner = null!;
    public IslandRouteListData.IslandSize islandSize;
    public IslandRouteListData.IslandType islandType;
    public IslandChestInteractionObject[] islandChests = [];

    /// <summary>A crew steps ashore side by side: nobody looks out of somebody else's head.</summary>
    public Vector3 Landing
    {
        get
        {
            const float apart = 1.1f;
            float[] places = [0, 1, -1, 2, -2];
            var aside = places[Math.Max((Net.Me?.Number ?? 1) - 1, 0) % places.Length] * apart;
            return playerSpawner.ToWorld(new(aside, 0, 0));
        }
    }

    /// <summary>True when no other chest is locked any more: this is the last one.</summary>
    public bool HasAnyLockedChest(IslandChestInteractionObject excludeChest) =>
        Array.TrueForAll(islandChests, chest => chest == excludeChest || !chest.isLocked);

    public void RespawnAnimals()
    {
        foreach (var animals in Object.Components.OfType<AnimalGenerator>())
            foreach (var spawner in animals.animalSpawners) spawner.Respawn();
    }

    protected override void OnCreated()
    {
        var seed = IslandManager.GenerateSeed;
        var generators = Object.Components.OfType<IGenerator>().ToArray();
        foreach (var animals in generators.OfType<AnimalGenerator>()) animals.AddTemplateToNetPool(Net.Templates as NetPrefabPool);

        Random.Shared.Seed((uint)seed);
        foreach (var generator in generators) Run(generator);
        Random.Shared.Seed((uint)seed);
        // What Christmas brings must not depend on how much else there is.
        if (Get<ChristmasGenerator>() is { } christmas) Run(christmas);
        Random.Shared.Seed((ulong)DateTime.UtcNow.Ticks);

        void Run(IGenerator generator)
        {
            generator.Init((int)islandSize, seed);
            generator.Generate();
        }
    }
}
