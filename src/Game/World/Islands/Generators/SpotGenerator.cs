namespace Quorin.Island;

/// <summary>Puts flowers or stones on some of the spots made for them.</summary>
public abstract class SpotGenerator : PlaceGenerator<IslandResourceItemSpawn>
{
    public IslandResourceItemSpawn[] spawners = [];

    protected override IslandResourceItemSpawn[] Places => spawners;
    protected override void Fill(IslandResourceItemSpawn spot) => spot.Spawn();
}

public sealed class PoinsettiaGenerator : SpotGenerator
{
    protected override int Count => BySize(5, 8, 15);
}

public sealed class HerbarGenerator : SpotGenerator
{
    protected override int Count => BySize(6, 10, 20);
}

public sealed class StrelitziaGenerator : SpotGenerator
{
    protected override int Count => BySize(3, 6, 9);
}

public sealed class ResourceGenerator : SpotGenerator
{
    protected override int Count => BySize(3, 6, 9);
}
