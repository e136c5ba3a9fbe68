namespace Quorin.Tests;

public class BuildingRemovalTests : WorldTest
{
    readonly FloorBaseBuilding floor, neighbour;
    readonly WallBaseBuilding wall;

    public BuildingRemovalTests()
    {
        floor = Place<FloorBaseBuilding>(BuildItemId.Floor);
        neighbour = Place<FloorBaseBuilding>(BuildItemId.Floor, at: new(2, 0, 0));
        wall = Place<WallBaseBuilding>(BuildItemId.Wall, floor);
        for (var i = 0; i < 2; i++) Place<WallBaseBuilding>(BuildItemId.Wall, floor);
        Place<ClockBaseBuilding>(BuildItemId.Clocks, wall);
    }

    IEnumerable<int> Ids => World.AllBuildings().Select(record => record.id);

    [Fact]
    public void WhatRestsOnAPieceGoesWithItKindByKind()
    {
        var falling = new WorldDestructorHelper_new(World.GetBuildingGraph(updateIDs: false), floor).GetRemoveBuildings();
        Assert.Equal([(BuildItemId.Floor, 1), (BuildItemId.Wall, 3), (BuildItemId.Clocks, 1)], falling.Select(row => (row.Kind, row.Pieces.Count)));

        var fire = new SceneObject("Fire").Add<FireRaft>();
        fire.Init(wall, new());
        World.raftFires!.Add(new() { idBuilding = wall.id, FireRaft = fire });

        Saves.OnRemoveBuildable(floor, returnResources: false);

        Assert.Equal([neighbour.id], Ids);
        Assert.Empty(World.raftFires!);
        Assert.Equal((0, false), (floor.id, floor.isSpawned));
    }

    [Fact]
    public void CeilingsThatLoseTheirLastSupportGoToo()
    {
        var phantoms = new SceneObject("Ghosts").Add<PhantomManager>();
        phantoms.phantoms[BuildItemId.Ceil] = phantoms.Object.Add(new GhostOnWall { Wall = wall });
        var ceiling = Place<CeilBaseBuilding>(BuildItemId.Ceil, neighbour);
        Place<ClockBaseBuilding>(BuildItemId.Clocks, ceiling);

        Saves.OnRemoveBuildable((BasePoolingBuilding)World.walls[1].baseBuilding!, returnResources: false);
        Assert.Single(World.ceils);

        Saves.OnRemoveBuildable(wall, returnResources: false);
        Assert.Empty(World.ceils);
        Assert.Empty(World.clocks);
        Assert.Equal(2, World.floors.Count);
    }

    [Fact]
    public void ARoofFallsWithTheRoofItContinues()
    {
        var first = Place<RoofBaseBuilding>(BuildItemId.Roof, wall);
        World.roofs.Add(new() { id = 50, pid = neighbour.id, parentRoofId = first.id });
        var graph = new RaftGraph();
        graph.Generate(World.GetBuildingGraph(updateIDs: false));

        var falling = graph.GetNodeWithChilds(node => node.id == first.id);

        Assert.Equal([first.id, 50], falling.Select(node => node.id));
        Assert.Equal([floor.id, neighbour.id], graph.roots.Select(node => node.id));
    }

    [Fact]
    public void APieceWithoutARecordStaysUnlessItIsARoof()
    {
        var lamp = Place<LampBaseBuilding>(BuildItemId.Lamp, floor);
        var roof = Place<RoofBaseBuilding>(BuildItemId.Roof, floor);
        World.lamps.Clear();
        World.roofs.Clear();

        Saves.OnRemoveBuildable(lamp, returnResources: false);
        Saves.OnRemoveBuildable(roof, returnResources: false);

        Assert.Equal((true, false), (lamp.isSpawned, roof.isSpawned));
    }

    sealed class GhostOnWall : PhantomScript
    {
        public required WallBaseBuilding Wall;

        public override bool CanBuildCeil(Vector3 pos, Quaternion rotation) => !Wall.removed;
        public override bool CanBuildLadder(Vector3 pos) => !Wall.removed;
    }
}
