namespace Quorin.Island;

/// <summary>Makes the ground walkable once the island stands with all that is on it.</summary>
public sealed class NavigationBaker : Component
{
    [Wired] public NavigationSurface surface = null!;

    protected override void OnStarted() => surface.Build();
}
