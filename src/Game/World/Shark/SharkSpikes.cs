namespace Quorin;

/// <summary>Tells a biting shark which trap it ran into.</summary>
public sealed class SharkSpikes : Component
{
    public SpikesBaseBuilding spikesBaseBuilding = null!;
}
