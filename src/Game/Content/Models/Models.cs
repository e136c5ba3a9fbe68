namespace Quorin;

/// <summary>All models by name. Each is built when it is first asked for and then shared.</summary>
public static partial class Models
{
    static readonly Dictionary<(string Name, int Variant, bool IsCoarse), MeshData> built = [];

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
        ["Embers"] = Embers,
        ["Flames"] = Flames,
        ["GardenBox"] = GardenBox,
        ["Sprout"] = Sprout,
        ["Palm"] = Palm,
        ["Flowers"] = Flowers,
        ["Crop"] = Crop,
        ["Banner"] = Banner,
        ["MatchFlag"] = MatchFlag,
        ["FlagStand"] = FlagStand,
        ["Beacon"] = Beacon,
        ["Mast"] = Mast,
        ["FallenMast"] = FallenMast,
        ["Bowsprit"] = Bowsprit,
        ["SternLamp"] = SternLamp,
        ["Rib"] = Rib,
        ["MarketSail"] = MarketSail,
        ["Awning"] = Awning,
        ["Rails"] = Rails,
        ["Table"] = Table,
        ["Column"] = Column,
        ["Watermaker"] = Watermaker,
        ["TorchFloor"] = TorchFloor,
    };

    public static IEnumerable<string> Names => recipes.Keys;

    /// <param name="name">One of <see cref="Names"/>.</param>
    /// <param name="variant">For kinds that come in several looks.</param>
    /// <param name="isCoarse">The look from afar.</param>
    public static MeshData Get(string name, int variant = 0, bool isCoarse = false)
    {
        if (built.TryGetValue((name, variant, isCoarse), out var model)) return model;

        var recipe = recipes[name];
        return built[(name, variant, isCoarse)] = MeshKit.Later(name, variant + 1, kit => recipe(kit, variant), isCoarse);
    }
}
