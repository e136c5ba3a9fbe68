using static Quorin.ItemType;

namespace Quorin;

/// <summary>Arrows, bolts and axes in flight. They look along Z, tip first.</summary>
public static class ProjectileTemplates
{
    const float SecondsAlone = 300;

    static readonly Colour poison = Colour.Hex("#7D9A45");

    static readonly Dictionary<ItemType, Template> all = new()
    {
        [BowArrow_Level1] = Shaft("BowArrow", BowArrow_Level1, 0.72f, 0.5f, Palette.Stone, Palette.Cloth),
        [BowArrow_Poison] = Shaft("BowArrowPoison", BowArrow_Poison, 0.72f, 0.5f, poison, poison),
        [CrossbowBolt] = Shaft("CrossbowBolt", CrossbowBolt, 0.4f, 0.4f, Palette.Steel, Palette.FadedRed),
        [CrossbowBoltPoison] = Shaft("CrossbowBoltPoison", CrossbowBoltPoison, 0.4f, 0.4f, poison, poison),
        [ItemType.ThrowingAxe] = new("ThrownAxe", BuildAxe),
    };

    public static IEnumerable<Template> All => all.Values;

    public static Template Of(ItemType item) => all[item];

    public static void Define()
    {
        foreach (var template in All) Pool.Define(template);
    }

    /// <summary>One arrow, its middle at the origin.</summary>
    public static MeshData Arrow(float length, Colour point, Colour feathers)
    {
        var kit = new MeshKit(3).At(0, 0, 0, pitch: 90).Lathe(6, Palette.LightWood, (0.006f, -length / 2), (0.006f, length / 2));
        kit.Like(gloss: 0.5f).At(0, 0, length / 2, pitch: 90).Lathe(4, point, (0.017f, -0.012f), (0.001f, 0.05f)).Like();
        for (var side = 0; side < 3; side++)
            kit.At(0, 0, -length / 2 + 0.05f, roll: side * 120).Cloth(new(0, 0.006f, -0.045f), new(0, 0.032f, -0.055f), new(0, 0.03f, 0.01f), new(0, 0.006f, 0.045f), 0, feathers, 1, 1);
        return kit.Build("Arrow");
    }

    static Template Shaft(string name, ItemType item, float length, float mass, Colour point, Colour feathers) => new(name, o =>
    {
        var look = new SceneObject("Look", o);
        look.Add(new MeshRenderer { Mesh = Arrow(length, point, feathers) });
        Build(o, new BowArrow { itemType = item, look = look, Length = length / 2 - 0.08f }, length / 2, mass);
    });

    static void BuildAxe(SceneObject o)
    {
        // The edge goes in first; the handle sticks out below.
        var turn = new SceneObject("Look", o);
        var look = new SceneObject("Axe", turn) { LocalPosition = new(0, -0.165f, -0.02f) };
        look.Add(new MeshRenderer { Mesh = ItemLooks.Get(ItemType.ThrowingAxe) });
        Build(o, new BowArrow { itemType = ItemType.ThrowingAxe, look = turn, tumbling = 900, Length = 0.06f }, 0.08f, mass: 1.1f);
    }

    static void Build(SceneObject o, BowArrow arrow, float tip, float mass)
    {
        o.Layer = Layers.Interactions;
        arrow.rig = o.Add(new Body { Mass = mass, Frozen = Axes.Turns, IsKinematic = true });
        o.Add(new SphereCollider { Radius = 0.16f, IsTrigger = true });
        arrow.damageRaycaster = new SceneObject("Tip", o) { LocalPosition = new(0, 0, tip) };
        arrow.Trail = new SceneObject("Trail", o) { LocalPosition = new(0, 0, -tip) }.Add(new TrailRenderer { Width = 0.025f, Seconds = 0.22f, ColourOverride = Colour.White.WithAlpha(0.35f), Enabled = false });
        o.Add<SlotModel>();
        o.Add(arrow);
        o.Add<BowArrowPickable>();
        o.Add(new PoolTimeDespawned { LifeSeconds = SecondsAlone });
        o.Add(new NetView { Observed = [arrow] });
    }
}
