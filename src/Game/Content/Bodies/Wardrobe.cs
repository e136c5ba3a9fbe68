using static Quorin.SexPlayerType;

namespace Quorin;

/// <summary>Everything bodies are made of and can wear.</summary>
static class Wardrobe
{
    static readonly Colour skin = BodyColours.Skin, brown = Colour.Hex("#4A3020"), black = Colour.Hex("#26221F"), ginger = Colour.Hex("#A65A2A"), denim = Colour.Hex("#3F5F7C"), khaki = Colour.Hex("#8A7B56");

    public static readonly Garment[] All =
    [
        new("SkinColor", "Skin", Skin, IsFirst: true),
        new("Head", "Face", Face, IsFirst: true),

        new("Tops", "TShirt", static d => d.Trunk(Palette.FadedBlue, 1, 1.462f, 0.012f).Arms(Palette.FadedBlue, 0.36f, 0.013f), IsFirst: true, First: Male),
        new("Tops", "Blouse", static d => d.Trunk(Palette.FadedRed, 1, 1.455f, 0.011f).Arms(Palette.FadedRed, 0.28f, 0.014f), IsFirst: true, First: Female),
        new("Tops", "Jumper", Jumper),
        new("Tops", "LifeVest", LifeVest),

        new("Bottoms", "Shorts", static d => d.Trunk(khaki, 0.835f, 1.03f, 0.013f).Legs(khaki, 0.46f, 0.016f).Trunk(Palette.Leather, 1, 1.04f, 0.017f), IsFirst: true, First: Male),
        new("Bottoms", "Trousers", static d => d.Trunk(denim, 0.835f, 1.03f, 0.012f).Legs(denim, 0.97f, 0.012f).Trunk(Palette.Leather, 1, 1.035f, 0.016f), IsFirst: true, First: Female),
        new("Bottoms", "Skirt", static d => d.Skirt(Palette.FadedGreen, 0.36f), Only: Female),

        new("Shoes", "Trainers", static d => d.Feet(static (kit, _) => Shoe(kit, Palette.FadedYellow, Palette.Plastic, 0.1f)), IsFirst: true),
        new("Shoes", "Boots", static d => d.Feet(static (kit, _) => Shoe(kit, Palette.Leather, Palette.Bark, 0.24f))),

        new("HairStyle", "Short", ShortHair, IsFirst: true, First: Male),
        new("HairStyle", "PonyTail", PonyTail, IsFirst: true, First: Female),
        new("HairStyle", "Curls", Curls),

        new("Beards", "FullBeard", static d => d.Head(static kit => kit.Limb(8, brown, Vector3.UnitZ, (new(0, -0.04f, 0.05f), 0.035f, 0.035f), (new(0, 0, 0.04f), 0.072f, 0.068f), (new(0, 0.055f, 0.032f), 0.083f, 0.068f), (new(0, 0.065f, 0.03f), 0.08f, 0.05f))), Only: Male),
        new("Maustaches", "Moustache", static d => d.Head(static kit =>
        {
            foreach (var side in (ReadOnlySpan<int>)[-1, 1]) kit.At(side * 0.022f, 0.073f, 0.108f, roll: -14 * side).Box(0.046f, 0.018f, 0.018f, brown, 0.006f);
        }), Only: Male),

        new("Hats", "StrawHat", StrawHat),
        new("Hats", "Cap", static d => d.Head(static kit => kit
            .Limb(10, Palette.FadedRed, Vector3.UnitZ, (new(0, 0.165f, -0.004f), 0.106f, 0.116f), (new(0, 0.23f, -0.006f), 0.096f, 0.106f), (new(0, 0.275f, -0.008f), 0.05f, 0.055f))
            .At(0, 0.172f, 0.135f, pitch: 10).Box(0.15f, 0.012f, 0.1f, Palette.FadedRed, 0.005f))),
        new("Accessories", "Glasses", static d => d.Head(static kit =>
        {
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            {
                kit.Like(gloss: 0.8f).At(side * 0.037f, 0.128f, 0.108f).Box(0.052f, 0.036f, 0.012f, Palette.DarkIron, 0.008f);
                kit.Like().At(side * 0.09f, 0.132f, 0.05f).Box(0.006f, 0.01f, 0.12f, Palette.DarkIron, 0);
            }
        })),
    ];

    static void Skin(Dressmaker d) => d.Trunk(skin, 0.84f, 1.475f, 0).Arms(skin, 1.02f, 0, from: -0.03f).Legs(skin, 1.02f, 0).Hands(skin)
        .Feet(static (kit, _) => kit.Limb(8, skin, Vector3.UnitY, (new(0, 0.05f, -0.06f), 0.026f, 0.04f), (new(0, 0.055f, -0.01f), 0.034f, 0.052f), (new(0, 0.036f, 0.08f), 0.038f, 0.032f), (new(0, 0.024f, 0.15f), 0.03f, 0.02f)))
        .Fix("Neck", static kit => kit.Limb(8, skin, Vector3.UnitZ, (new(0, -0.03f, 0), 0.058f, 0.056f), (new(0, 0.04f, 0.004f), 0.05f, 0.05f), (new(0, 0.11f, 0.012f), 0.05f, 0.05f)));

    static void Face(Dressmaker d) => d.Head(kit =>
    {
        var jaw = d.Figure.Type == Male ? 1 : 0.88f;
        kit.Limb(10, skin, Vector3.UnitZ, (new(0, -0.022f, 0.036f), 0.036f * jaw, 0.038f), (new(0, 0.004f, 0.022f), 0.064f * jaw, 0.072f), (new(0, 0.055f, 0.01f), 0.083f * jaw, 0.092f),
            (new(0, 0.12f, 0.004f), 0.091f, 0.103f), (new(0, 0.19f, 0), 0.088f, 0.1f), (new(0, 0.24f, -0.004f), 0.066f, 0.076f), (new(0, 0.262f, -0.006f), 0.03f, 0.035f));
        kit.Limb(5, skin, Vector3.UnitZ, (new(0, 0.084f, 0.108f), 0.015f, 0.016f), (new(0, 0.096f, 0.108f), 0.014f, 0.018f), (new(0, 0.135f, 0.1f), 0.007f, 0.007f));
        kit.At(0, 0.05f, 0.1f).Box(0.042f, 0.009f, 0.01f, Colour.Hex("#8E4B3C"), 0.003f);
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            kit.At(side * 0.036f, 0.125f, 0.098f).Box(0.028f, 0.017f, 0.012f, Palette.Bone, 0.005f, vary: 0);
            kit.At(side * 0.035f, 0.1255f, 0.102f).Box(0.0155f, 0.0175f, 0.01f, Colour.Hex("#2E2420"), 0, vary: 0);
            kit.At(side * 0.037f, 0.15f, 0.1f, roll: -5 * side).Box(0.04f, 0.009f, 0.012f, brown, 0.003f, vary: 0);
            kit.At(side * 0.093f, 0.11f, 0.004f).Box(0.018f, 0.05f, 0.03f, skin, 0.007f, vary: 0);
        }
    });

    static void Jumper(Dressmaker d)
    {
        d.Trunk(Palette.Cloth, 0.91f, 1.468f, 0.024f).Arms(Palette.Cloth, 0.95f, 0.015f).Arms(Palette.BarrelBlue, 0.99f, 0.017f, from: 0.9f);
        for (var i = 0; i < 4; i++) d.Trunk(Palette.BarrelBlue, 0.95f + i * 0.1f, 0.995f + i * 0.1f, 0.0265f);
    }

    static void LifeVest(Dressmaker d)
    {
        d.Trunk(Palette.FadedYellow, 1.02f, 1.44f, 0.034f);
        foreach (var y in (ReadOnlySpan<float>)[1.1f, 1.24f]) d.Trunk(Palette.DarkIron, y, y + 0.028f, 0.038f);
    }

    static void Shoe(MeshKit kit, Colour colour, Colour sole, float height) => kit
        .Limb(9, colour, Vector3.UnitZ, (new(0, 0.05f, -0.02f), 0.05f, 0.058f), (new(0, height + 0.02f, -0.02f), 0.05f, 0.055f))
        .Limb(9, colour, Vector3.UnitY, (new(0, 0.055f, -0.075f), 0.034f, 0.042f), (new(0, 0.06f, -0.03f), 0.046f, 0.052f), (new(0, 0.052f, 0.06f), 0.05f, 0.042f), (new(0, 0.042f, 0.135f), 0.046f, 0.03f), (new(0, 0.036f, 0.175f), 0.028f, 0.018f))
        .At(0, 0.013f, 0.045f).Box(0.1f, 0.026f, 0.26f, sole, 0.012f, vary: 0);

    static MeshKit Scalp(MeshKit kit, Colour colour) => kit
        .Limb(10, colour, Vector3.UnitZ, (new(0, 0.05f, -0.042f), 0.078f, 0.066f), (new(0, 0.12f, -0.032f), 0.1f, 0.084f), (new(0, 0.185f, -0.012f), 0.1f, 0.108f), (new(0, 0.24f, -0.006f), 0.083f, 0.096f), (new(0, 0.28f, -0.008f), 0.045f, 0.05f));

    static void Fringe(MeshKit kit, Colour colour, float height) => kit.At(0, 0, 0).Limb(7, colour, Vector3.UnitY,
        (new(-0.095f, height - 0.05f, 0.035f), 0.012f, 0.03f), (new(-0.06f, height - 0.012f, 0.078f), 0.02f, 0.026f), (new(0.015f, height + 0.008f, 0.094f), 0.022f, 0.026f),
        (new(0.066f, height - 0.01f, 0.074f), 0.02f, 0.024f), (new(0.095f, height - 0.05f, 0.035f), 0.012f, 0.028f));

    static void ShortHair(Dressmaker d) => d.Head(static kit =>
    {
        Scalp(kit, brown);
        Fringe(kit, brown, 0.222f);
    });

    static void PonyTail(Dressmaker d) => d.Head(static kit =>
    {
        Scalp(kit, ginger).Limb(7, ginger, Vector3.UnitZ, (new(0, 0.2f, -0.1f), 0.022f, 0.022f), (new(0, 0.19f, -0.15f), 0.04f, 0.038f), (new(0, 0.09f, -0.175f), 0.042f, 0.036f), (new(0, -0.06f, -0.15f), 0.014f, 0.012f))
            .At(0, 0.2f, -0.112f).Ball(0.027f, Palette.FadedBlue, 7);
        Fringe(kit, ginger, 0.212f);
    });

    static void Curls(Dressmaker d) => d.Head(static kit =>
    {
        Scalp(kit, black);
        for (var i = 0; i < 22; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            var height = i / 21f;
            var away = 0.1f * MathF.Sqrt(1 - height * height * 0.9f);
            if (cos > 0.35f && height < 0.5f) continue;
            kit.At(sin * away, 0.1f + height * 0.18f, cos * away - 0.015f, yaw: i * 50).Rock(0.075f, 0.07f, 0.075f, black, 0.1f);
        }
    });

    static void StrawHat(Dressmaker d) => d.Head(static kit => kit
        .At(0, 0.185f, -0.005f, pitch: -4).Lathe(14, Palette.Straw, (0.11f, 0.012f), (0.21f, -0.012f), (0.215f, -0.004f), (0.12f, 0.026f), (0.112f, 0.09f), (0.08f, 0.118f))
        .Lathe(14, Palette.FadedRed, (0.127f, 0.024f), (0.124f, 0.052f)));
}
