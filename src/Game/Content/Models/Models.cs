namespace Quorin;

/// <summary>All models by name. Each is built when it is first asked for and then shared.</summary>
public static partial class Models
{
    static readonly Dictionary<(string Name, int Variant), MeshData> built = [];

    /// <summary>The recipes: a name and, for kinds that come in several looks, a variant.</summary>
    static readonly Dictionary<string, Action<MeshKit, int>> recipes = new()
    {
        ["Floor"] = Floor,
        ["Wall"] = Wall,
        ["Sail"] = Sail,
        ["Chest"] = Chest,
        ["Barrel"] = Barrel,
        ["Box"] = Box,
        ["Planks"] = Planks,
        ["Rags"] = Rags,
        ["Straw"] = Straw,
        ["Fireplace"] = Fireplace,
        ["Flames"] = Flames,
        ["GardenBox"] = GardenBox,
        ["Sprout"] = Sprout,
        ["Rails"] = Rails,
        ["Table"] = Table,
        ["Column"] = Column,
        ["Watermaker"] = Watermaker,
        ["TorchFloor"] = TorchFloor,
    };

    public static IEnumerable<string> Names => recipes.Keys;

    public static MeshData Get(string name, int variant = 0)
    {
        if (built.TryGetValue((name, variant), out var model)) return model;

        var kit = new MeshKit(variant + 1);
        recipes[name](kit, variant);
        return built[(name, variant)] = kit.Build(name);
    }
}
