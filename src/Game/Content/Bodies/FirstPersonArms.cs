namespace Quorin;

/// <summary>The arms as their owner sees them: two joints each, and a grip in every hand.</summary>
public static class FirstPersonArms
{
    const float Upper = 0.3f, Lower = 0.28f;

    static readonly Colour skin = Colour.Hex("#C98F66"), shirt = Palette.FadedBlue;

    public static (SceneObject Right, SceneObject Left) Build(SceneObject root)
    {
        var sway = new SceneObject("Sway", root);
        return (Arm(sway, "Right", 1), Arm(sway, "Left", -1));
    }

    /// <summary>Answers the grip: Z leads out of the fist, Y past the thumb.</summary>
    static SceneObject Arm(SceneObject sway, string side, int way)
    {
        var upper = Joint($"{side}Arm", sway, new(0.24f * way, -0.24f, -0.04f), new(36, 3 * way, 0), Sleeve());
        var lower = Joint($"{side}Forearm", upper, new(0, 0, Upper), new(-48, -12 * way, 0), Forearm());
        var hand = Joint($"{side}Hand", lower, new(0, 0, Lower), new(0, 0, -12 * way), Hand(way));
        return new SceneObject($"{side}Grip", hand) { LocalPosition = new(0, 0, 0.055f) };
    }

    static SceneObject Joint(string name, SceneObject parent, Vector3 at, Vector3 turn, MeshKit shape)
    {
        var joint = new SceneObject(name, parent) { Layer = Layers.FirstPerson, LocalPosition = at, LocalAngles = turn };
        joint.Add(new MeshRenderer { Mesh = shape.Build(name), CastsShadow = false });
        return joint;
    }

    static MeshKit Sleeve() => new MeshKit(3).At(0, 0, 0, pitch: 90).Lathe(10, shirt, (0.062f, -0.03f), (0.058f, Upper * 0.6f), (0.052f, Upper + 0.02f));

    static MeshKit Forearm() => new MeshKit(5)
        .At(0, 0, 0, pitch: 90).Lathe(10, shirt, (0.054f, -0.02f), (0.053f, 0.07f), (0.057f, 0.085f), (0.055f, 0.1f))
        .Lathe(10, skin, (0.046f, 0.09f), (0.043f, 0.17f), (0.033f, Lower + 0.01f));

    static MeshKit Hand(int way)
    {
        var kit = new MeshKit(7).At(0, 0, 0.045f).Box(0.036f, 0.085f, 0.09f, skin, bevel: 0.014f, vary: 0);
        // Fingers close around whatever the fist holds.
        for (var i = 0; i < 4; i++)
        {
            var height = 0.03f - i * 0.021f;
            kit.At(-0.008f * way, height, 0.098f, yaw: -50 * way).Box(0.026f, 0.019f, 0.034f, skin, bevel: 0.007f, vary: 0.02f);
            kit.At(-0.032f * way, height, 0.092f, yaw: -120 * way).Box(0.022f, 0.018f, 0.034f, skin, bevel: 0.007f, vary: 0.02f);
        }
        return kit.At(-0.024f * way, 0.05f, 0.05f, yaw: -18 * way, pitch: -12).Box(0.022f, 0.022f, 0.062f, skin, bevel: 0.008f, vary: 0.02f);
    }
}
