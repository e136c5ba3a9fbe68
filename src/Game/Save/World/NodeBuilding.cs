namespace Quorin.Saves;

/// <summary>A record on a walk over the raft.</summary>
public sealed class NodeBuilding(BuildItemId buildingType, SavingBuildableItem data)
{
    public bool visited;
    public readonly BuildItemId buildingType = buildingType;
    public readonly SavingBuildableItem data = data;
}
