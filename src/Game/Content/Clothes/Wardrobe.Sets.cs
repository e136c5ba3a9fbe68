namespace Quorin;

// Garments of outfits, which can also be worn one by one, and hats for holidays.
static partial class Wardrobe
{
    static readonly Garment[] sets =
    [
        new("Shoes", "WadingBoots", Colour.Hex("#3D5A4C"), Boots),

        new("Shoes", "CaptainBoots", Colour.Hex("#3A2A20"), static d => { Boots(d); d.Legs(Palette.Brass, 0.71f, 0.047f, from: 0.69f); }),

        new("Tops", "WetSuit", rubber, WetSuit) { Sleeve = Sleeve.Long, Covers = ["Bottoms"] },
        new("Accessories", "DivingMask", Colour.Hex("#E0862E"), DivingMask),
        new("Shoes", "Flippers", Colour.Hex("#E0862E"), static d => d.Feet((kit, way) => kit
            .Limb(10, rubber, Vector3.UnitY, (new(0, 0.055f, -0.088f), 0.04f, 0.046f), (new(0, 0.062f, -0.03f), 0.054f, 0.058f), (new(0, 0.052f, 0.06f), 0.058f, 0.05f), (new(0, 0.036f, 0.14f), 0.06f, 0.032f))
            .Limb(6, d.Dye, Vector3.UnitY, (new(0, 0.03f, 0.08f), 0.06f, 0.026f), (new(0.004f * way, 0.022f, 0.18f), 0.078f, 0.016f), (new(0.01f * way, 0.016f, 0.34f), 0.108f, 0.009f), (new(0.012f * way, 0.016f, 0.37f), 0.1f, 0.005f)))),

        new("Hats", "SantaHat", Colour.Hex("#B8322C"), static d => d.Head(kit => kit.At(0, 0, 0)
            .Limb(14, d.Dye, Vector3.UnitZ, (new(0, 0.2f, -0.004f), 0.138f, 0.146f), (new(0, 0.27f, -0.02f), 0.118f, 0.124f), (new(0.02f, 0.35f, -0.06f), 0.074f, 0.078f), (new(0.06f, 0.38f, -0.13f), 0.044f, 0.044f), (new(0.1f, 0.33f, -0.19f), 0.02f, 0.02f))
            .Limb(16, cotton, Vector3.UnitZ, (new(0, 0.186f, -0.002f), 0.14f, 0.148f), (new(0, 0.192f, -0.002f), 0.154f, 0.162f), (new(0, 0.226f, -0.004f), 0.154f, 0.162f), (new(0, 0.232f, -0.004f), 0.136f, 0.144f))
            .At(0.105f, 0.315f, -0.2f).Rock(0.07f, 0.07f, 0.07f, cotton, 0.15f))),
        new("Hats", "PumpkinHat", Colour.Hex("#E07A26"), static d => d.Head(kit => kit.At(0, 0.2f, -0.004f, pitch: -5)
            .Sculpt(static p =>
            {
                var rib = 0.93f + 0.07f * MathF.Abs(MathF.Cos(4.5f * MathF.Atan2(p.X, p.Z)));
                return new(p.X * rib, p.Y, p.Z * rib);
            })
            .Lathe(36, d.Dye, (0.14f, -0.004f), (0.172f, 0.024f), (0.18f, 0.06f), (0.16f, 0.102f), (0.1f, 0.13f), (0.025f, 0.124f)).Sculpt(null)
            .Lathe(6, Palette.DarkLeaf, (0.026f, 0.12f), (0.014f, 0.145f), (0.02f, 0.18f), (0, 0.182f)))),

        new("Tops", "PirateCoat", Colour.Hex("#7A2630"), PirateCoat) { Sleeve = Sleeve.Long },
        new("Shoes", "PirateBoots", Colour.Hex("#2B2724"), static d => { Boots(d); d.Legs(d.Shade(1.6f), 0.74f, 0.054f, from: 0.62f); }),
        new("Hats", "Tricorn", Colour.Hex("#2B2724"), Tricorn),
        new("Accessories", "EyePatch", Palette.DarkIron, static d => d.Head(kit => kit
            .At(0, 0, 0).Limb(16, d.Dye, Vector3.UnitZ, (new(0, 0.168f, -0.001f), 0.1185f, 0.1275f), (new(0, 0.176f, -0.001f), 0.1185f, 0.1275f))
            .At(0.046f, 0.143f, 0.122f, yaw: 14, pitch: 4).Box(0.058f, 0.05f, 0.01f, d.Dye, 0.014f))),
    ];

    static void WetSuit(Dressmaker d)
    {
        d.Trunk(d.Dye, 0.835f, 1.466f, 0.01f, step: 0.045f, paint: Panels).Arms(d.Dye, 0.96f, 0.008f).Arms(Colour.Hex("#E0862E"), 0.97f, 0.011f, from: 0.93f).Legs(d.Dye, 0.96f, 0.008f)
            .Fix("Neck", kit => kit.Limb(12, d.Dye, Vector3.UnitZ, (new(0, -0.03f, 0), 0.092f, 0.088f), (new(0, 0.03f, 0.002f), 0.07f, 0.07f)));

        static Colour Panels(Vector3 at, Vector3 _, Colour colour) => at.Y is > 1.285f and < 1.33f ? Colour.Hex("#E0862E") : colour;
    }

    static void DivingMask(Dressmaker d) => d.Head(kit => kit
        .At(0, 0, 0).Limb(16, rubber, Vector3.UnitZ, (new(0, 0.14f, -0.002f), 0.121f, 0.129f), (new(0, 0.16f, -0.002f), 0.121f, 0.129f))
        .At(0, 0.139f, 0.128f).Box(0.166f, 0.082f, 0.034f, d.Dye, 0.024f)
        .Like(gloss: 0.9f).At(0, 0.141f, 0.142f).Box(0.14f, 0.058f, 0.012f, Colour.Hex("#8FC4CE"), 0.018f).Like()
        .At(0, 0, 0).Tube(0.009f, d.Dye, 7, new(0.1f, 0.06f, 0.11f), new(0.137f, 0.09f, 0.06f), new(0.142f, 0.2f, 0.02f), new(0.138f, 0.34f, -0.02f)));

    static void PirateCoat(Dressmaker d)
    {
        // Open in front, over a shirt with a sash.
        d.Trunk(cotton, 1.02f, 1.455f, 0.022f).Trunk(d.Dye, 1.03f, 1.463f, 0.036f, step: 0.05f, paint: (at, way, colour) => way.Z > 0.2f && MathF.Abs(at.X) < 0.02f + (at.Y - 1) * 0.16f ? cotton : colour)
            .Skirt(d.Dye, 0.62f, 0.28f, loose: 0.038f, paint: (at, _, colour) => at.Y < 0.69f ? Palette.Brass : colour)
            .Arms(d.Dye, 0.86f, 0.024f, flare: 0.02f).Arms(Palette.Brass, 0.8f, 0.042f, from: 0.77f).Arms(d.Shade(0.7f), 0.87f, 0.05f, from: 0.79f).Arms(cotton, 0.97f, 0.03f, from: 0.84f, flare: 0.012f)
            .Trunk(Palette.FadedYellow, 1.03f, 1.1f, 0.05f)
            .Fix("Neck", kit => kit.Limb(12, d.Shade(0.7f), Vector3.UnitZ, (new(0, -0.052f, -0.014f), 0.138f, 0.11f), (new(0, 0.03f, -0.03f), 0.116f, 0.1f)));
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            for (var i = 0; i < 4; i++) d.OnTrunk(side * (0.052f + i * 0.014f), 1.14f + i * 0.07f, 0.038f, kit => kit.Like(gloss: 0.8f).Lathe(7, Palette.Brass, (0.012f, -0.01f), (0.01f, 0.007f)).Like());
    }

    static void Tricorn(Dressmaker d) => d.Head(kit => kit.At(0, 0.212f, -0.004f, pitch: -5)
        // Its brim is turned up on three sides.
        .Sculpt(static p =>
        {
            var away = MathF.Sqrt(p.X * p.X + p.Z * p.Z);
            if (away < 0.15f) return p;
            var corner = MathF.Cos(3 * MathF.Atan2(p.X, p.Z));
            var up = (away - 0.14f) * (1 - corner) * 0.62f;
            var narrow = 1 - 0.16f * (1 - corner) * (away - 0.14f) / 0.1f;
            return new(p.X * narrow, p.Y + up, p.Z * narrow);
        })
        .Lathe(30, d.Dye, (0.137f, -0.006f), (0.2f, -0.002f), (0.245f, 0.004f)).Lathe(30, Palette.Brass, (0.245f, 0.002f), (0.25f, 0.008f), (0.245f, 0.014f)).Lathe(30, d.Dye, (0.245f, 0.012f), (0.2f, 0.008f), (0.141f, 0.008f)).Sculpt(null)
        .Lathe(18, d.Dye, (0.141f, 0.004f), (0.136f, 0.07f), (0.1f, 0.105f), (0.03f, 0.112f)));
}
