namespace Quorin.Tests;

/// <summary>A bare object of every building kind: its piece, its station and a part to paint.</summary>
static class PieceTemplates
{
    public static readonly IReadOnlyList<BuildItemId> Kinds = [.. Enum.GetValues<BuildItemId>().Where(kind => kind != BuildItemId.None)];

    static readonly Dictionary<BuildItemId, Type> pieces = typeof(BasePoolingBuilding).Assembly.GetTypes()
        .Where(type => type.IsSubclassOf(typeof(BasePoolingBuilding)) && !type.IsAbstract)
        .ToDictionary(type => ((BasePoolingBuilding)Activator.CreateInstance(type)!).buildItemId);

    public static EntitiesManager Define()
    {
        foreach (var kind in Kinds) Pool.Define(new(kind.ToString(), o => Build(kind, o)));

        var factory = new SceneObject("Factory").Add<EntitiesManager>();
        factory.Templates = [.. Kinds.Select(kind => new BuildingPoolItem(kind, kind.ToString()))];
        factory.TemplatesByParent = [.. ByParent(BuildItemId.Rails), .. ByParent(BuildItemId.Railing_2), .. ByParent(BuildItemId.WindowFrame)];
        return factory;
    }

    static IEnumerable<BuildTemplateDependParent> ByParent(BuildItemId kind) =>
        Kinds.Select(parent => new BuildTemplateDependParent(kind, parent, kind.ToString()));

    static void Build(BuildItemId kind, SceneObject o)
    {
        new SceneObject("Look", o) { Active = false }.Add<RepaintTrigger>();
        if (kind is BuildItemId.DoorBox or BuildItemId.DoorMetal) o.Add<BoxCollider>();
        var type = kind switch
        {
            BuildItemId.SantaDeerCarpet => typeof(DeerCarpetBaseBuilding),
            BuildItemId.LiftExpand => typeof(LiftBaseBuilding),
            _ => pieces[kind],
        };
        foreach (var part in type.GetFields().Where(field => field.IsDefined(typeof(WiredAttribute), true))) o.Add(WithPlaces(part.FieldType));
        ((BasePoolingBuilding)o.Add(type)).buildItemId = kind;
    }

    static Component WithPlaces(Type station)
    {
        var component = (Component)Activator.CreateInstance(station)!;
        switch (component)
        {
            case BurnerStation fire: (fire.woods, fire.BurnerFurnaces) = ([new("Log"), new("Log"), new("Log")], [new(), new()]); break;
            case GardenBoxController garden: garden.cells = [new(), new()]; break;
            case ChristmasTree tree: tree.presents = [new(), new()]; break;
            case Chest chest: chest.cells = 4; break;
        }
        return component;
    }
}
