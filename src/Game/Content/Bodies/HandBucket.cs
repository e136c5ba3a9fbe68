namespace Quorin;

/// <summary>The bucket in a player's hand, and the places it is meant for.</summary>
static class HandBucket
{
    public const float Handle = 0.01f;

    /// <summary>The handle lies in a fist whose palm looks down.</summary>
    public static readonly Vector3 Hanging = new(0, 0, -90);

    public static void Shape(Bucket bucket)
    {
        var o = bucket.Object;
        o.LocalScale = new(0.7f);
        o.LocalAngles = bucket.upright = Hanging;
        Add(o, "Pail", static kit => kit
            .Lathe(10, Palette.Wood, (0.1f, -0.3f), (0.13f, -0.08f)).Like(gloss: 0.5f)
            .At(0, -0.26f, 0).Lathe(10, Palette.Iron, (0.107f, 0), (0.11f, 0.03f)).At(0, -0.13f, 0).Lathe(10, Palette.Iron, (0.125f, 0), (0.13f, 0.03f))
            .At(0, 0, 0).Tube(0.008f, Palette.Rope, 5, new(-0.13f, -0.08f, 0), new(-0.09f, -0.01f, 0), new(0, 0.01f, 0), new(0.09f, -0.01f, 0), new(0.13f, -0.08f, 0)));
        bucket.water = Add(o, "Water", static kit => kit.Like(gloss: 1).At(0, -0.11f, 0).Lathe(10, Palette.FreshWater, (0.12f, 0), (0.12f, 0.005f)));
        bucket.water.Active = false;
        bucket.stream = new SceneObject("Stream", o) { Layer = Layers.FirstPerson, LocalPosition = new(-0.08f, -0.06f, 0) }.Add(new Particles { Style = Effects.Pouring });
        bucket.BucketFishDatas =
        [
            new(ItemType.None, null, 92), new(ItemType.RawFishSmall_2, Fish(o, ItemType.RawFishSmall_2), 5), new(ItemType.RawFishSmall_3, Fish(o, ItemType.RawFishSmall_3), 3),
        ];
    }

    /// <summary>Dips in a little below where the player looks; while it does, he looks down at it.</summary>
    public static void Aim(Bucket bucket, SceneObject head)
    {
        bucket.waterChecker = new SceneObject("WaterChecker", head) { LocalPosition = new(0, -0.25f, 1.5f) };
        bucket.lockActionViewPoint = new SceneObject("WaterBelow", head.Parent) { LocalPosition = new(0, -0.6f, 1.6f) };
    }

    static SceneObject Fish(SceneObject bucket, ItemType kind)
    {
        var fish = new SceneObject(kind.ToString(), bucket) { Layer = Layers.FirstPerson, LocalPosition = new(0, -0.1f, 0), LocalScale = new(0.5f), Active = false };
        fish.Add(new MeshRenderer { Mesh = FoodLooks.Get(kind), CastsShadow = false });
        return fish;
    }

    static SceneObject Add(SceneObject parent, string name, Action<MeshKit> shape)
    {
        var kit = new MeshKit(3);
        shape(kit);
        var part = new SceneObject(name, parent) { Layer = Layers.FirstPerson };
        part.Add(new MeshRenderer { Mesh = kit.Build(name), CastsShadow = false });
        return part;
    }
}
