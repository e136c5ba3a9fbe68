namespace Quorin;

/// <summary>An arena as its builder draws it: the raft, the places on it, and the hour in which it is played. Places are counted in tiles.</summary>
public sealed record ArenaPlan(RaftPlan Raft)
{
    public Start[] Starts { get; init; } = [];
    public Prize[] Prizes { get; init; } = [];
    public Base[] Bases { get; init; } = [];
    public float Hour { get; init; } = 12;
    public float Cloudiness { get; init; } = 0.2f;

    /// <summary>Metres at which things begin to pale and at which they are gone, where there is fog.</summary>
    public (float Start, float End)? Sight { get; init; }

    /// <summary>Whoever falls in meets him.</summary>
    public bool Shark { get; init; }

    /// <summary>Where players appear; team 0 is nobody's.</summary>
    public readonly record struct Start(float Column, float Row, int Storey = 0, int Team = 0);

    /// <summary>A weapon or supply that comes back some seconds after it was taken.</summary>
    public readonly record struct Prize(ItemType Item, float Column, float Row, int Storey = 0, int Count = 1, float Seconds = 20);

    public readonly record struct Base(float Column, float Row, int Team, int Storey = 0);
}
