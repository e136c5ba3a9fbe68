namespace Quorin.Saves;

/// <summary>Finds everything that goes when one piece is removed. Serves once.</summary>
public sealed class WorldDestructorHelper_new
{
    readonly RaftGraph raftGraph = new();
    readonly BasePoolingBuilding removeBuilding;
    readonly PhantomScript? ceilPhantom;
    readonly PhantomScript? ladderPhantom;

    public WorldDestructorHelper_new(List<NodeBuilding> allBuildingNodes, BasePoolingBuilding removeBuilding)
    {
        raftGraph.Generate(allBuildingNodes);
        this.removeBuilding = removeBuilding;
        ceilPhantom = PhantomManager.Instance?.GhostOf(BuildItemId.Ceil);
        ladderPhantom = PhantomManager.Instance?.GhostOf(BuildItemId.Ladder);
    }

    /// <summary>The live pieces by kind, kinds in the order in which they were first met.</summary>
    public IReadOnlyList<(BuildItemId Kind, List<BasePoolingBuilding> Pieces)> GetRemoveBuildings()
    {
        using var still = new StillRaft();
        var falling = TakeBranch(removeBuilding.id);
        if (falling.Count > 0) falling.AddRange(WithoutSupport());
        else if (removeBuilding.buildItemId is BuildItemId.Roof or BuildItemId.RoofTile)
            falling = [new RaftNode(removeBuilding.id, removeBuilding.buildItemId, removeBuilding)];

        return [.. falling
            .Where(node => node.baseBuilding.IsAlive())
            .GroupBy(node => node.buildItemId, node => node.baseBuilding!)
            .Select(group => (group.Key, group.Distinct().ToList()))];
    }

    /// <summary>Ceilings and ladders elsewhere that stood by the pieces that fall, with what rests on them.</summary>
    IEnumerable<RaftNode> WithoutSupport()
    {
        // Listed before any test: the marks made on the way decide the later tests.
        var doubtful = raftGraph.GetAllNodesWithFilter(node =>
            node is { buildItemId: BuildItemId.Ceil or BuildItemId.Ladder, baseBuilding.removed: false });
        return doubtful.Where(node => !Stands(node)).SelectMany(node => TakeBranch(node.id));
    }

    bool Stands(RaftNode node)
    {
        var at = node.baseBuilding!.Object;
        return node.buildItemId == BuildItemId.Ceil
            ? ceilPhantom?.CanBuildCeil(at.Position, at.Rotation) ?? true
            : ladderPhantom?.CanBuildLadder(at.Position) ?? true;
    }

    List<RaftNode> TakeBranch(int id) => raftGraph.GetNodeWithChilds(node => node.id == id, Mark);

    static void Mark(RaftNode node)
    {
        if (node.baseBuilding is { } piece) piece.removed = true;
    }
}
