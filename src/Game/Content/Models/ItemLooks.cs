namespace Quorin;

/// <summary>One model for every kind of item, as it lies in a hand, on the deck or in a picture.</summary>
public static class ItemLooks
{
    static readonly Dictionary<ItemType, MeshData> built = [];

    public static MeshData Get(ItemType item)
    {
        if (built.TryGetValue(item, out var mesh)) return mesh;

        var kit = new MeshKit((int)item);
        ToolLooks.All[item](kit);
        return built[item] = kit.Build(item.ToString());
    }
}
