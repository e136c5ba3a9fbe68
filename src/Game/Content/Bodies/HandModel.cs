namespace Quorin;

/// <summary>
/// A hand on its own joints. Seen from the wrist, Z leads to the fingertips and Y past the thumb; the palm looks inwards.
/// </summary>
static class HandModel
{
    static readonly string[] parts = ["Index", "Fingers"];

    static readonly (string Bone, float Height, float Knuckle, float Length)[] fingers =
        [("Index", 0.0325f, 0.091f, 0.074f), ("Fingers", 0.0108f, 0.096f, 0.084f), ("Fingers", -0.0108f, 0.092f, 0.077f), ("Fingers", -0.0315f, 0.084f, 0.06f)];

    /// <summary>What a closed hand holds: a handle lies along Y, a blade or muzzle points along Z.</summary>
    public static SceneObject AddGrip(SceneObject hand, string side, int way, float size) =>
        new($"{side}Grip", hand) { LocalPosition = new Vector3(-0.03f * way, 0, 0.086f) * size };

    /// <param name="way">1 for the right hand, −1 for the left.</param>
    public static void AddJoints(BodyPlan plan, string side, int way, string forearm, Vector3 wrist, Vector3 angles, float size)
    {
        var turn = Rotations.FromAngles(angles);
        var hand = $"{side}Hand";
        plan.Add(hand, forearm, wrist, angles);
        foreach (var part in parts)
        {
            plan.Add($"{side}{part}", hand, At(0, 0, 0.092f), angles);
            plan.Add($"{side}{part}Tip", $"{side}{part}", At(0, 0, 0.13f), angles);
        }
        plan.Add($"{side}Thumb", hand, At(-0.008f * way, 0.03f, 0.022f), angles);
        plan.Add($"{side}ThumbTip", $"{side}Thumb", At(-0.022f * way, 0.054f, 0.056f), angles);

        Vector3 At(float x, float y, float z) => wrist + Vector3.Transform(new Vector3(x, y, z) * size, turn);
    }

    /// <param name="girth">How strong the fingers are.</param>
    public static void Sew(Tailor tailor, BodyPlan plan, string side, int way, Colour skin, float size, float girth)
    {
        var (at, angles) = (plan[$"{side}Hand"].At, plan[$"{side}Hand"].Angles);
        Shape(kit => kit.Limb(10, skin, Vector3.UnitY,
            (P(0, 0, -0.012f), 0.02f, 0.025f), (P(0, 0, 0.01f), 0.0195f, 0.029f), (P(0, 0, 0.035f), 0.0185f, 0.038f),
            (P(0, 0, 0.07f), 0.017f, 0.043f), (P(0, 0, 0.093f), 0.0135f, 0.0425f), (P(0, 0, 0.101f), 0.006f, 0.038f)), 1, $"{side}Hand");
        // The ball of the thumb.
        Shape(kit => kit.Limb(7, skin, Vector3.UnitY,
            (P(-0.008f, 0.012f, 0.004f), 0.006f, 0.01f), (P(-0.011f, 0.022f, 0.028f), 0.014f, 0.018f), (P(-0.014f, 0.034f, 0.05f), 0.008f, 0.01f)), 1, $"{side}Hand");

        foreach (var (bone, height, knuckle, length) in fingers)
        {
            var thick = 0.0112f * girth * (length < 0.07f ? 0.9f : 1);
            Shape(kit => kit.Limb(7, skin, Vector3.UnitY,
                (P(0, height * 0.97f, knuckle - 0.02f), thick * 0.9f, thick), (P(0.001f, height, knuckle + 0.002f), thick * 1.08f, thick * 1.02f),
                (P(0, height, knuckle + length * 0.25f), thick * 0.93f, thick * 0.93f), (P(0, height, knuckle + length * 0.46f), thick, thick),
                (P(-0.001f, height, knuckle + length * 0.72f), thick * 0.87f, thick * 0.88f), (P(-0.002f, height, knuckle + length * 0.93f), thick * 0.72f, thick * 0.74f),
                (P(-0.003f, height, knuckle + length), thick * 0.3f, thick * 0.35f)), 0.016f, $"{side}Hand", $"{side}{bone}", $"{side}{bone}Tip");
        }
        var thumb = 0.0135f * girth;
        Shape(kit => kit.Limb(7, skin, Vector3.UnitX,
            (P(-0.006f, 0.022f, 0.014f), thumb * 0.9f, thumb * 0.9f), (P(-0.014f, 0.041f, 0.036f), thumb * 1.1f, thumb * 1.05f),
            (P(-0.022f, 0.054f, 0.056f), thumb * 0.98f, thumb * 0.92f), (P(-0.027f, 0.063f, 0.073f), thumb * 0.95f, thumb * 0.84f),
            (P(-0.03f, 0.068f, 0.086f), thumb * 0.62f, thumb * 0.55f), (P(-0.031f, 0.07f, 0.09f), thumb * 0.25f, thumb * 0.2f)),
            0.02f, $"{side}Hand", $"{side}Thumb", $"{side}ThumbTip");

        Vector3 P(float x, float y, float z) => new Vector3(x * way, y, z) * size;
        void Shape(Action<MeshKit> shape, float softness, params string[] chain) =>
            tailor.Sew(kit => shape(kit.Around(at.X, at.Y, at.Z, angles.Y, angles.X, angles.Z)), softness * size, chain);
    }
}
