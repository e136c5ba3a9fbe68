namespace Quorin.Saves;

public static partial class WorldUtils
{
    public static SavingBuildableItem? GetBuildingModelWithID(int id, List<NodeBuilding> buildings) =>
        buildings.Find(node => node.data.id == id)?.data;
}
