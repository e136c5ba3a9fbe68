namespace Quorin.Island;

/// <summary>The root of an island.</summary>
public class IslandData : Component
{
    /// <summary>Where the kayak lands and the player steps ashore.</summary>
    [Wired("KayakSpawner")] public SceneObject kayakSpawner = null!;
    [Wired("PlayerSpawner")] public SceneObject playerSpawner = null!;
}
