namespace Quorin;

/// <summary>A piece and what rests on it.</summary>
public sealed class RaftNode(int id, BuildItemId buildItemId, BasePoolingBuilding? baseBuilding)
{
    public readonly int id = id;
    public readonly BuildItemId buildItemId = buildItemId;
    public readonly BasePoolingBuilding? baseBuilding = baseBuilding;
    public readonly List<RaftNode> childs = [];

    /// <summary>This node and everything below it, a node before its children.</summary>
    public IEnumerable<RaftNode> WithDescendants()
    {
        var waiting = new Stack<RaftNode>([this]);
        while (waiting.TryPop(out var node))
        {
            yield return node;
            for (var i = node.childs.Count - 1; i >= 0; i--) waiting.Push(node.childs[i]);
        }
    }
}
