using static Quorin.ItemType;

namespace Quorin;

/// <summary>
/// Tools and weapons. The fist closes around the origin; the shaft runs along Y, past the thumb, and the working side looks along Z.
/// </summary>
static class ToolLooks
{
    static readonly Colour stone = Colour.Hex("#7D8487"), edge = Colour.Hex("#C3CCD0");

    public static readonly Dictionary<ItemType, Action<MeshKit>> All = new()
    {
        [ItemType.Hook] = static kit => Hook(kit, Palette.Rust),
        [HookWithRope] = static kit => Hook(kit, Palette.Iron),
        [HookWithRopeDurable] = static kit => Hook(kit, Palette.Brass),
        [ItemType.Hammer] = Hammer,
        [HammerDurable] = DurableHammer,
        [ItemType.Axe] = Axe,
        [ItemType.Spear] = static kit => Spear(kit, Palette.LightWood, Palette.Bone),
        [ItemType.MetalSpear] = static kit => Spear(kit, Palette.DarkWood, Palette.Steel),
        [ItemType.FishingRod] = static kit => Rod(kit, Palette.Bamboo, Palette.Wood),
        [ItemType.MetalFishingRod] = static kit => Rod(kit, Palette.DarkIron, Palette.Steel),
        [ItemType.SignalPistol] = Pistol,
        [ItemType.Bow] = Bow,
        [ItemType.Crossbow] = Crossbow,
        [ItemType.Katana] = Katana,
        [ItemType.Knukle] = Knuckles,
        [ItemType.Mace] = Mace,
        [ItemType.ThrowingAxe] = ThrowingAxe,
        [ItemType.Whip] = Whip,
        [ItemType.Brush] = Brush,
        [ItemType.Extinguisher] = Extinguisher,
        [ItemType.Compas] = Compass,
        [ItemType.Flashlight] = Flashlight,
        [ItemType.Bait] = static kit => Bait(kit, Colour.Hex("#C9595A")),
        [BaitPoison] = static kit => Bait(kit, Colour.Hex("#7D9A45")),
    };

    static void Hook(MeshKit kit, Colour metal)
    {
        Shaft(kit, 0.017f, -0.1f, 0.12f, Palette.DarkWood);
        Binding(kit, 0.095f, 0.023f, 0.035f);
        kit.Like(gloss: 0.6f).At(0, 0, 0).Lathe(8, metal, (0.019f, 0.11f), (0.017f, 0.175f), (0.006f, 0.19f));
        for (var prong = 0; prong < 3; prong++)
            kit.At(0, 0, 0, yaw: prong * 120 + 20)
                .Tube(0.0105f, metal, 6, new(0, 0.14f, 0), new(0, 0.182f, 0.022f), new(0, 0.194f, 0.05f), new(0, 0.176f, 0.078f), new(0, 0.135f, 0.087f))
                .At(0, 0, 0, yaw: prong * 120 + 20).Tube(0.006f, metal, 6, new(0, 0.14f, 0.087f), new(0, 0.105f, 0.08f));
        Ring(kit, 0.018f, 0.005f, -0.115f, metal);
        kit.Like();
    }

    static void Hammer(MeshKit kit)
    {
        Shaft(kit, 0.017f, -0.12f, 0.25f, Palette.Wood);
        kit.At(0, 0.225f, 0.005f).Box(0.068f, 0.075f, 0.15f, stone, bevel: 0.014f, vary: 0.05f, warp: 0.004f);
        for (var way = -1; way < 2; way += 2)
            kit.At(0, 0.225f, 0, pitch: 38 * way).Box(0.074f, 0.1f, 0.016f, Palette.Rope, 0.004f);
        Binding(kit, 0.16f, 0.022f, 0.03f);
    }

    static void DurableHammer(MeshKit kit)
    {
        Shaft(kit, 0.017f, -0.12f, 0.24f, Palette.FadedRed);
        kit.Like(gloss: 0.8f).At(0, 0.225f, 0.01f).Box(0.052f, 0.058f, 0.1f, Palette.Steel, 0.01f)
            .At(0, 0.225f, 0.075f).Box(0.066f, 0.066f, 0.035f, edge, 0.01f)
            .At(0, 0.225f, -0.07f, pitch: 8).Box(0.04f, 0.022f, 0.07f, Palette.Steel, 0.006f).Like();
        Binding(kit, -0.06f, 0.021f, 0.1f, Palette.Leather);
    }

    static void Axe(MeshKit kit)
    {
        Shaft(kit, 0.017f, -0.14f, 0.29f, Palette.RedWood);
        Blade(kit, 0.235f, 1);
        Binding(kit, 0.17f, 0.022f, 0.035f);
    }

    static void ThrowingAxe(MeshKit kit)
    {
        Shaft(kit, 0.014f, -0.1f, 0.2f, Palette.DarkWood);
        Blade(kit, 0.165f, 0.8f);
        Binding(kit, -0.05f, 0.018f, 0.08f, Palette.FadedBlue);
    }

    static void Spear(MeshKit kit, Colour wood, Colour point)
    {
        Shaft(kit, 0.015f, -0.62f, 0.72f, wood);
        Binding(kit, 0.66f, 0.021f, 0.07f);
        kit.Like(gloss: 0.6f).At(0, 0.7f, 0, pitch: -90).Hull(4, point, Colour.Mix(point, Palette.Iron, 0.3f),
            (0.2f, 0.001f, 0.001f, -0.001f), (0.045f, 0.034f, 0.012f, -0.012f), (0, 0.018f, 0.012f, -0.012f)).Like();
        Binding(kit, 0, 0.018f, 0.14f, Palette.Leather);
    }

    static void Rod(MeshKit kit, Colour pole, Colour reel)
    {
        kit.At(0, 0, 0).Lathe(7, pole, (0.014f, -0.2f), (0.013f, 0.2f), (0.0115f, 0.45f), (0.009f, 0.7f), (0.007f, 0.95f), (0.0055f, 1.15f), (0.004f, 1.35f));
        Binding(kit, -0.03f, 0.019f, 0.2f, Palette.Leather);
        foreach (var (y, radius) in (Span<(float, float)>)[(0.3f, 0.016f), (0.62f, 0.013f), (0.95f, 0.011f), (1.3f, 0.009f)])
            Ring(kit, radius, 0.0025f, y, Palette.Brass, 0.016f);
        kit.Like(gloss: 0.5f).At(0, 0.13f, 0.05f, roll: 90).Lathe(10, reel, (0.036f, -0.026f), (0.036f, -0.02f), (0.022f, -0.018f), (0.022f, 0.018f), (0.036f, 0.02f), (0.036f, 0.026f));
        kit.At(0, 0.13f, 0.02f).Box(0.014f, 0.02f, 0.05f, Palette.Iron, 0.003f);
        kit.At(0.045f, 0.145f, 0.05f).Box(0.03f, 0.008f, 0.008f, Palette.Iron, 0).At(0.062f, 0.145f, 0.05f).Ball(0.011f, Palette.RedWood, 6).Like();
    }

    static void Pistol(MeshKit kit)
    {
        kit.At(0, -0.01f, 0, pitch: 12).Box(0.032f, 0.11f, 0.045f, Palette.DarkWood, 0.01f);
        kit.Like(gloss: 0.5f).At(0, 0.058f, 0.045f).Box(0.038f, 0.045f, 0.14f, Palette.Signal, 0.01f)
            .At(0, 0.066f, 0.16f, pitch: 90).Lathe(10, Palette.DarkIron, (0.024f, -0.06f), (0.024f, 0.05f), (0.03f, 0.055f), (0.03f, 0.075f))
            .At(0, 0.08f, -0.025f, pitch: -30).Box(0.012f, 0.03f, 0.014f, Palette.Iron, 0.003f);
        kit.At(0, 0, 0).Tube(0.0035f, Palette.Iron, 5, new(0, 0.035f, 0.035f), new(0, 0.005f, 0.05f), new(0, 0.005f, 0.075f), new(0, 0.035f, 0.085f)).Like();
    }

    static void Bow(MeshKit kit)
    {
        kit.At(0, 0, 0).Tube(0.014f, Palette.RedWood, 6,
            new(0, -0.56f, -0.17f), new(0, -0.5f, -0.13f), new(0, -0.3f, -0.02f), new(0, -0.1f, 0.01f), new(0, 0.1f, 0.01f), new(0, 0.3f, -0.02f), new(0, 0.5f, -0.13f), new(0, 0.56f, -0.17f));
        kit.Tube(0.003f, Palette.Cloth, 4, new(0, -0.54f, -0.16f), new(0, 0, -0.165f), new(0, 0.54f, -0.16f));
        kit.At(0, 0, 0.01f).Lathe(7, Palette.Leather, (0.02f, -0.06f), (0.02f, 0.06f));
        foreach (var y in (Span<float>)[-0.47f, 0.47f]) kit.At(0, y, -0.118f).Box(0.034f, 0.03f, 0.034f, Palette.Rope, 0.008f);
    }

    static void Crossbow(MeshKit kit)
    {
        kit.At(0, 0.04f, 0.12f).Box(0.04f, 0.05f, 0.5f, Palette.DarkWood, 0.01f).At(0, 0, -0.1f, pitch: 16).Box(0.036f, 0.1f, 0.07f, Palette.DarkWood, 0.012f);
        kit.Like(gloss: 0.5f).At(0, 0.055f, 0.33f).Tube(0.011f, Palette.Iron, 6,
            new(-0.27f, 0, -0.12f), new(-0.16f, 0, -0.03f), new(0, 0, 0.02f), new(0.16f, 0, -0.03f), new(0.27f, 0, -0.12f)).Like();
        kit.Tube(0.003f, Palette.Cloth, 4, new(-0.265f, 0, -0.12f), new(0, 0.012f, -0.2f), new(0.265f, 0, -0.12f));
        kit.At(0, 0.075f, 0.2f, pitch: 90).Lathe(5, Palette.LightWood, (0.006f, -0.14f), (0.006f, 0.14f)).At(0, 0.075f, 0.36f, pitch: 90).Lathe(4, Palette.Steel, (0.014f, -0.02f), (0.001f, 0.03f));
    }

    static void Katana(MeshKit kit)
    {
        Binding(kit, 0, 0.017f, 0.24f, Palette.FadedBlue);
        kit.Like(gloss: 0.6f).At(0, 0.125f, 0).Lathe(10, Palette.Brass, (0.04f, 0), (0.04f, 0.01f));
        kit.Like(gloss: 1).At(0, 0, 0);
        for (var piece = 0; piece < 5; piece++)
            kit.At(0, 0.2f + piece * 0.128f, -piece * piece * 0.0035f, pitch: -piece * 2.2f).Box(0.007f, 0.135f, 0.034f - piece * 0.001f, edge, 0.003f, vary: 0.02f);
        kit.At(0, 0.8f, -0.068f, pitch: -20).Box(0.006f, 0.06f, 0.022f, edge, 0.003f).Like();
    }

    static void Knuckles(MeshKit kit)
    {
        kit.Like(gloss: 0.8f);
        for (var finger = 0; finger < 4; finger++)
        {
            kit.At(0, -0.036f + finger * 0.024f, 0.03f, roll: 90, pitch: 0).Lathe(8, Palette.Brass, (0.016f, -0.008f), (0.016f, 0.008f));
            kit.At(0, -0.036f + finger * 0.024f, 0.05f, pitch: 90).Lathe(4, edge, (0.009f, 0), (0.001f, 0.026f));
        }
        kit.At(0, 0, 0).Box(0.016f, 0.1f, 0.022f, Palette.Brass, 0.006f).Like();
    }

    static void Mace(MeshKit kit)
    {
        Shaft(kit, 0.018f, -0.14f, 0.34f, Palette.DarkWood);
        Binding(kit, -0.04f, 0.022f, 0.14f, Palette.Leather);
        kit.Like(gloss: 0.5f).At(0, 0.36f, 0).Ball(0.068f, Palette.DarkIron, 8);
        for (var spike = 0; spike < 8; spike++)
            kit.At(0, 0.36f, 0, yaw: spike * 45, pitch: spike % 2 == 0 ? 60 : 112).Lathe(4, Palette.Steel, (0.016f, 0.06f), (0.001f, 0.108f));
        kit.At(0, 0.36f, 0).Lathe(4, Palette.Steel, (0.016f, 0.06f), (0.001f, 0.108f)).Like();
    }

    static void Whip(MeshKit kit)
    {
        Binding(kit, 0, 0.018f, 0.2f, Palette.RedWood);
        kit.At(0, 0.11f, 0).Ball(0.022f, Palette.Brass, 6).At(0, 0, 0);
        Span<Vector3> coil = stackalloc Vector3[22];
        for (var i = 0; i < coil.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 0.75f);
            coil[i] = new(0.012f * (i % 5 - 2), 0.02f + cos * (0.11f + i * 0.002f), 0.13f + sin * (0.11f + i * 0.002f));
        }
        coil[0] = new(0, 0.12f, 0);
        kit.Tube(0.009f, Palette.Leather, 5, coil);
    }

    static void Brush(MeshKit kit)
    {
        Shaft(kit, 0.013f, -0.11f, 0.12f, Palette.LightWood);
        kit.Like(gloss: 0.6f).At(0, 0.145f, 0).Box(0.075f, 0.05f, 0.028f, Palette.Steel, 0.006f).Like();
        for (var i = 0; i < 5; i++) kit.At(-0.028f + i * 0.014f, 0.205f, 0).Box(0.0135f, 0.075f + i % 2 * 0.008f, 0.022f, Palette.FadedBlue, 0.004f, vary: 0.12f);
    }

    static void Extinguisher(MeshKit kit)
    {
        kit.Like(gloss: 0.7f).At(0, 0, 0.02f).Lathe(12, Palette.FadedRed, (0.062f, -0.38f), (0.068f, -0.36f), (0.068f, -0.1f), (0.04f, -0.05f), (0.022f, -0.035f))
            .At(0, 0, 0.02f).Lathe(8, Palette.DarkIron, (0.02f, -0.04f), (0.02f, 0.01f)).Like();
        kit.At(0, -0.23f, 0.02f).Lathe(12, Palette.Cloth, (0.0695f, -0.05f), (0.0695f, 0.05f));
        kit.At(0, 0.02f, 0).Box(0.02f, 0.016f, 0.13f, Palette.DarkIron, 0.005f);
        kit.At(0, 0, 0).Tube(0.011f, Palette.DarkIron, 6, new(0, 0, 0.04f), new(0.02f, 0, 0.11f), new(0.05f, -0.08f, 0.13f), new(0.05f, -0.15f, 0.12f));
    }

    static void Compass(MeshKit kit)
    {
        kit.Like(gloss: 0.7f).At(0, 0.03f, 0.03f).Lathe(16, Palette.Brass, (0.052f, 0), (0.058f, 0.008f), (0.058f, 0.02f), (0.05f, 0.024f)).Like();
        kit.At(0, 0.0545f, 0.03f).Lathe(16, Palette.Cloth, (0.048f, 0), (0.048f, 0.001f));
        kit.At(0, 0.058f, 0.05f).Box(0.01f, 0.002f, 0.036f, Palette.FadedRed, 0).At(0, 0.058f, 0.012f).Box(0.01f, 0.002f, 0.036f, Palette.DarkIron, 0);
        kit.At(0, 0.04f, -0.04f).Lathe(8, Palette.Brass, (0.012f, -0.004f), (0.012f, 0.004f));
    }

    static void Flashlight(MeshKit kit)
    {
        kit.Like(gloss: 0.4f).At(0, 0, 0, pitch: 90).Lathe(10, Palette.DarkIron, (0.02f, -0.09f), (0.021f, 0.08f), (0.035f, 0.11f), (0.036f, 0.15f))
            .Lathe(10, Palette.FadedYellow, (0.0225f, 0.02f), (0.0225f, 0.05f));
        kit.Like(glow: 0.5f).At(0, 0, 0.15f, pitch: 90).Lathe(10, Palette.LampLight, (0.03f, 0), (0.03f, 0.002f)).Like();
    }

    static void Bait(MeshKit kit, Colour meat)
    {
        kit.Like(gloss: 0.4f).At(0, 0.02f, 0.03f).Rock(0.15f, 0.11f, 0.2f, meat, 0.12f).Like();
        kit.At(0, 0.02f, -0.09f).Box(0.03f, 0.03f, 0.06f, Palette.Bone, 0.01f);
        foreach (var z in (Span<float>)[-0.02f, 0.07f]) kit.At(0, 0.02f, z, pitch: 90).Lathe(8, Palette.Rope, (0.08f, 0), (0.08f, 0.014f));
    }

    static void Shaft(MeshKit kit, float radius, float from, float to, Colour wood) =>
        kit.At(0, 0, 0).Lathe(7, wood, (radius * 0.92f, from), (radius * 1.08f, from + 0.03f), (radius, (from + to) / 2), (radius * 0.95f, to));

    static void Binding(MeshKit kit, float middle, float radius, float height, Colour? colour = null)
    {
        var turns = Math.Max(2, (int)(height / 0.018f));
        for (var turn = 0; turn < turns; turn++)
            kit.At(0, middle - height / 2 + turn * height / turns, 0, pitch: 4, yaw: turn * 40).Lathe(7, colour ?? Palette.Rope,
                (radius * 0.9f, 0), (radius, height / turns / 2), (radius * 0.9f, height / turns));
    }

    /// <summary>Thick at the shaft, broad and thin at the edge.</summary>
    static void Blade(MeshKit kit, float y, float size) => kit.Like(gloss: 0.7f).At(0, y, 0).Hull(6, Palette.Steel, Palette.Iron,
        (0.135f * size, 0.001f, 0.08f * size, -0.092f * size), (0.1f * size, 0.009f, 0.062f * size, -0.07f * size),
        (0.03f * size, 0.02f, 0.028f * size, -0.028f * size), (-0.04f * size, 0.02f, 0.03f * size, -0.03f * size)).Like();

    static void Ring(MeshKit kit, float radius, float thickness, float y, Colour metal, float z = 0)
    {
        Span<Vector3> circle = stackalloc Vector3[10];
        for (var i = 0; i < circle.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / (circle.Length - 1));
            circle[i] = new(sin * radius, y + cos * radius, z);
        }
        kit.At(0, 0, 0).Tube(thickness, metal, 5, circle);
    }
}
