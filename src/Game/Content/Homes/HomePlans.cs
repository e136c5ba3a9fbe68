using Item = Quorin.ItemType;
using Kind = Quorin.BuildItemId;

namespace Quorin;

/// <summary>The houses that can be entered, by the landmarks that carry them.</summary>
public static class HomePlans
{
    const float Rug = 0.012f;

    static readonly Colour whitewash = Colour.Hex("#F4EEE2"), snow = Colour.Hex("#F3F7FB");

    /// <summary>The keeper's, who has only gone out for a moment.</summary>
    static readonly HomePlan cottage = new("Cottage", 5.2f, 4.6f, 2.7f, whitewash, Palette.FadedRed)
    {
        On = new(0, 0.2f, 0), NeedsGround = true, Inside = Palette.LightWood,
        Things =
        [
            new(Kind.Bed, -1.65f, -1.55f, 90), new(Kind.BookCase, 1.1f, -1.93f), new(Kind.Kamin, 2.05f, -1.5f, 270), new(Kind.Table, 1.75f, 0.35f, 90), new(Kind.ArmchairSmall, 0.95f, 0.35f, 90),
            new(Kind.Carpet, 0, 0, 90, Rug), new(Kind.WelcomeCarpet, 0, 1.6f, 0, Rug),
            .. Curtains(2.4f, 2.1f, 1.57f, 1.508f), new(Kind.Clocks, -0.4f, -2.1f, 270, 1.9f), new(Kind.Vase, 1.9f, 0.7f, 0, 0.81f),
        ],
        Lamps = [new(1.85f, 0.81f, 0)],
        Chest = new(-1.95f, 0, 0.55f, 90), Letter = new(1.65f, 0.815f, 0.35f, 250),
        Finds = [new(Item.Compas, 1.2f, 0.81f, 0.7f)],
    };

    static HomePlan Hut(string name, Colour walls, HomeThing[] things, params HomeFind[] finds) => new(name, 4.6f, 4.2f, 2.75f, walls, Palette.RedWood)
    {
        On = new(0, 1.72f, -0.4f), Cover = Palette.Thatch,
        Things = [.. things, .. Curtains(2.1f, 1.9f, 1.595f, 1.334f)],
        Lamps = [new(1.6f, 0.81f, 0)],
        Chest = new(-1.7f, 0, 0.45f, 90), Letter = new(1.4f, 0.815f, 0.3f, 250),
        Finds = finds,
    };

    static readonly HomeThing[] fisher =
    [
        new(Kind.Bed, -1.35f, -1.35f, 90), new(Kind.Commode, 1.2f, -1.6f), new(Kind.Table, 1.5f, 0.2f, 90), new(Kind.ArmchairSmall, 0.7f, 0.2f, 90), new(Kind.RagSmall, -0.3f, 0, 90, Rug),
        new(Kind.FishTrophy, 0.2f, -1.9f, 270, 1.7f),
    ];

    static HomePlan SnowHouse(string name, Colour walls) => new(name, 5.75f, 5.5f, 3.1f, walls, Palette.DarkWood)
    {
        On = new(0, 0.2f, 0), Cover = snow, NeedsGround = true, HasWreath = true,
        Things =
        [
            new(Kind.BedDouble, -1.6f, -1.5f), new(Kind.Kamin, 2.2f, -2, 270), new(Kind.Table, 1.9f, 0.3f, 90), new(Kind.Armchair, 0.9f, 0.3f, 90), new(Kind.DeerCarpet, 0, -0.2f, 20, Rug),
            new(Kind.BookCase, 0.6f, -2.35f), .. Curtains(2.67f, 2.55f, 1.8f, 1.67f), new(Kind.DeerHeadTrophy, -1.6f, -2.54f, 270, 1.8f),
        ],
        Lamps = [new(2, 0.81f, 0)],
        Chest = new(-2.2f, 0, 0.9f, 90), Letter = new(1.8f, 0.815f, 0.4f, 250),
        Finds = [new(Item.Bread, 1.9f, 0.81f, 0.7f)],
    };

    /// <summary>High up in a tree; its trunk is the back of the bed.</summary>
    static readonly HomePlan treeHouse = new("GiantTree", 3.4f, 2.8f, 2.2f, Palette.LightWood, Palette.DarkWood)
    {
        On = new(0.1f, 6, 2.65f), Cover = Palette.Thatch, Inside = Palette.LightWood,
        Things = [new(Kind.Bed, -0.85f, -0.75f, 90), new(Kind.CoffeeTable, 1.1f, 0.6f, 90), new(Kind.RagSmall, 0, 0.5f, 0, Rug)],
        Lamps = [new(1.1f, 0.43f, 0.75f)],
        Finds = [new(Item.CannedFood, 1.1f, 0.43f, 0.4f)],
    };

    static readonly Dictionary<string, HomePlan> all = new[]
    {
        cottage, treeHouse, Hut("RedHut", Palette.FadedRed, fisher, new HomeFind(Item.Rope, 1.5f, 0.81f, 0.6f)), Hut("BlueHut", Palette.BarrelBlue, fisher), Hut("YellowHut", Palette.FadedYellow, fisher),
        SnowHouse("SnowHouse", Palette.RedWood), SnowHouse("GreenSnowHouse", Palette.FadedGreen), SnowHouse("BlueSnowHouse", Palette.FadedBlue),
    }.ToDictionary(static home => home.Name);

    public static HomePlan? Of(string landmark) => all.GetValueOrDefault(landmark);

    /// <summary>For all windows of a room.</summary>
    static IEnumerable<HomeThing> Curtains(float side, float front, float up, float aside) =>
        [new(Kind.Curtains, side, 0, 180, up), new(Kind.Curtains, -side, 0, 0, up), new(Kind.Curtains, aside, front, 90, up), new(Kind.Curtains, -aside, front, 90, up)];
}
