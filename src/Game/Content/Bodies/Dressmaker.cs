namespace Quorin;

/// <summary>Shapes that lie on a figure at a distance from the skin.</summary>
sealed class Dressmaker(Figure figure)
{
    static readonly (string Side, int Way)[] sides = [("Right", 1), ("Left", -1)];

    /// <summary>Half the width and depth of the trunk at each height.</summary>
    readonly (float Y, float Across, float Front, float Z)[] trunk =
    [
        (0.84f, 0.09f * figure.Hips, 0.075f, -0.005f), (0.89f, 0.162f * figure.Hips, 0.1f, -0.008f), (0.97f, 0.16f * figure.Hips, 0.103f, -0.008f), (1.09f, 0.14f * figure.Waist, 0.092f, 0),
        (1.2f, 0.15f * figure.Shoulders, 0.1f, 0.002f), (1.31f, 0.175f * figure.Shoulders, 0.112f + figure.Bust, 0.004f + figure.Bust * 0.6f), (1.38f, 0.184f * figure.Shoulders, 0.1f, -0.002f),
        (1.425f, 0.172f * figure.Shoulders, 0.085f, -0.008f), (1.452f, 0.118f * figure.Shoulders, 0.07f, -0.011f), (1.475f, 0.062f, 0.056f, -0.012f),
    ];

    readonly Tailor tailor = new(PlayerBody.Plan);

    public Figure Figure => figure;
    public MeshData Finish(string name) => tailor.Finish(name);

    /// <summary>Around the trunk, between two heights.</summary>
    public Dressmaker Trunk(Colour colour, float from, float to, float loose)
    {
        List<(Vector3, float, float)> rings = [Ring(from)];
        foreach (var (y, _, _, _) in trunk)
            if (y > from + 0.01f && y < to - 0.01f) rings.Add(Ring(y));
        rings.Add(Ring(to));
        tailor.Sew(kit => kit.Limb(12, colour, Vector3.UnitZ, [.. rings]), 0.12f, "Hips", "Spine", "Chest");
        return this;

        (Vector3, float, float) Ring(float y)
        {
            var i = 1;
            while (i < trunk.Length - 1 && trunk[i].Y < y) i++;
            var (low, high) = (trunk[i - 1], trunk[i]);
            var share = Math.Clamp((y - low.Y) / (high.Y - low.Y), 0, 1);
            return (new(0, y, float.Lerp(low.Z, high.Z, share)), float.Lerp(low.Across, high.Across, share) + loose, float.Lerp(low.Front, high.Front, share) + loose);
        }
    }

    /// <param name="to">How far down the arm, from the shoulder at 0 to the wrist at 1.</param>
    public Dressmaker Arms(Colour colour, float to, float loose, float from = -0.055f)
    {
        (float Share, float Radius)[] arm = [(-0.055f, 0.016f), (-0.03f, 0.036f), (0.02f, 0.051f), (0.1f, 0.058f), (0.2f, 0.056f), (0.34f, 0.05f), (0.52f, 0.043f), (0.62f, 0.045f), (0.82f, 0.036f), (1, 0.0285f)];
        foreach (var (side, _) in sides)
            Along(side, "Arm", "Hand", colour, arm, from, to, loose, 0.07f, shoulder: 2, "Chest", $"{side}Arm", $"{side}Forearm");
        return this;
    }

    /// <param name="to">How far down the leg, from the hip at 0 to the ankle at 1.</param>
    public Dressmaker Legs(Colour colour, float to, float loose, float from = 0, float flare = 0)
    {
        (float Share, float Radius)[] leg = [(-0.03f, 0.066f), (0.06f, 0.08f), (0.22f, 0.079f), (0.46f, 0.062f), (0.55f, 0.058f), (0.68f, 0.061f), (0.85f, 0.045f), (1.02f, 0.037f)];
        foreach (var (side, _) in sides)
            Along(side, "Leg", "Foot", colour, [.. leg.Select(l => (l.Share, l.Radius + flare * l.Share))], from, to, loose, 0.1f, shoulder: 0, "Hips", $"{side}Leg", $"{side}Shin");
        return this;
    }

    public Dressmaker Hands(Colour skin)
    {
        foreach (var (side, way) in sides) HandModel.Sew(tailor, PlayerBody.Plan, side, way, skin, PlayerBody.HandSize, figure.Girth);
        return this;
    }

    /// <summary>On both feet alike; X points outwards from the middle of the ankle.</summary>
    public Dressmaker Feet(Action<MeshKit, int> shape)
    {
        foreach (var (side, way) in sides)
        {
            var ankle = PlayerBody.Plan[$"{side}Foot"].At;
            tailor.Fix($"{side}Foot", kit => shape(kit.Around(ankle.X, 0, 0, yaw: 5 * way), way));
        }
        return this;
    }

    /// <summary>Heights count from the neck.</summary>
    public Dressmaker Head(Action<MeshKit> shape) => Fix("Head", shape);

    public Dressmaker Fix(string bone, Action<MeshKit> shape)
    {
        var at = PlayerBody.Plan[bone].At;
        tailor.Fix(bone, kit => shape(kit.Around(at.X, at.Y, at.Z)));
        return this;
    }

    public Dressmaker Skirt(Colour colour, float length)
    {
        tailor.Sew(kit => kit.Limb(12, colour, Vector3.UnitZ, (new(0, 0.95f - length, 0), 0.2f, 0.17f), (new(0, 0.86f, 0), 0.178f, 0.13f), (new(0, 0.97f, -0.005f), 0.17f, 0.115f), (new(0, 1.06f, 0), 0.13f, 0.1f)), 0.12f, "Hips", "Spine");
        return this;
    }

    /// <param name="shoulder">How strongly the upper end leans towards the neck.</param>
    void Along(string side, string top, string end, Colour colour, (float Share, float Radius)[] profile, float from, float to, float loose, float softness, float shoulder, params string[] bones)
    {
        Vector3 start = PlayerBody.Plan[side + top].At, finish = PlayerBody.Plan[side + end].At;
        List<(Vector3, float, float)> rings = [Ring(from)];
        foreach (var (share, _) in profile)
            if (share > from + 0.02f && share < to - 0.02f) rings.Add(Ring(share));
        rings.Add(Ring(to));
        tailor.Sew(kit => kit.Limb(9, colour, Vector3.UnitZ, [.. rings]), softness, bones);

        (Vector3, float, float) Ring(float share)
        {
            var i = 1;
            while (i < profile.Length - 1 && profile[i].Share < share) i++;
            var (a, b) = (profile[i - 1], profile[i]);
            var radius = float.Lerp(a.Radius, b.Radius, Math.Clamp((share - a.Share) / (b.Share - a.Share), 0, 1)) * figure.Girth + loose;
            var at = Vector3.Lerp(start, finish, share);
            at.X *= 1 - MathF.Max(0.09f - share, 0) * shoulder;
            return (at, radius, radius * 1.05f);
        }
    }
}
