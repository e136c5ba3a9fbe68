namespace Quorin.Saves;

/// <summary>Rebuilds the raft from a world's records, a parent before what hangs on it. Serves once.</summary>
public sealed class WorldCreatorHelper
{
    const long BytesPerPiece = 16_000;

    readonly SavingData savingData;
    readonly bool isPvPRoom;
    readonly List<NodeBuilding> nodes;

    public WorldCreatorHelper(SavingData savingData, bool updateIds, bool isPvPRoom = false)
    {
        this.savingData = savingData;
        this.isPvPRoom = isPvPRoom;
        nodes = savingData.GetBuildingGraph(updateIds);
    }

    public void Build()
    {
        ReplaceLostFirstFloor();
        PatientMemory.Run(RestoreAll, nodes.Count * BytesPerPiece);
        nodes.Clear();
        HouseSwell.Settle();
    }

    void RestoreAll()
    {
        var children = nodes.ToLookup(node => node.data.pid);
        var waiting = new Stack<(NodeBuilding Node, NodeBuilding? Parent)>();
        foreach (var start in nodes)
        {
            waiting.Push((start, null));
            while (waiting.TryPop(out var next))
            {
                if (next.Node.visited) continue;

                next.Node.visited = true;
                Restore(next.Node, next.Parent);
                foreach (var child in children[next.Node.data.id].Reverse()) waiting.Push((child, next.Node));
            }
        }
    }

    /// <summary>Old saves could lose the floor with id 0 while pieces still stood on it.</summary>
    void ReplaceLostFirstFloor()
    {
        if (nodes.All(node => node.data.pid != 0)) return;
        if (nodes.Any(node => node is { buildingType: BuildItemId.Floor, data.id: 0 })) return;

        var floor = SBIFloor.New(id: 0);
        savingData.floors.Insert(0, floor);
        nodes.Insert(0, floor.GetNodeBuilding());
    }

    void Restore(NodeBuilding node, NodeBuilding? parent)
    {
        var piece = EntitiesManager.Instance.CreateOn(parent?.buildingType, node.buildingType, isPvPRoom);
        piece.SetParent(parent?.data.Transform);
        try
        {
            node.data.OnBuildOnLoad(piece);
        }
        catch (Exception exception)
        {
            // Without the link no refresh touches the record: it stays as it was read. What hangs on the piece is still restored.
            node.data.baseBuilding = null;
            Log.Exception(exception, $"{node.buildingType} {node.data.id}");
        }
    }
}
