namespace Quorin;

/// <summary>The arms as their owner sees them: two joints each, and a grip in every hand.</summary>
public static class FirstPersonArms
{
    const float Upper = 0.3f, Lower = 0.28f;

    static readonly Colour skin = Colour.Hex("#B87A52"), shirt = Palette.FadedBlue;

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
        .At(0, 0, 0, pitch: 90).Lathe(12, shirt, (0.054f, -0.02f), (0.05f, 0.1f), (0.053f, 0.14f), (0.05f, 0.155f))
        .Lathe(12, skin, (0.043f, 0.13f), (0.039f, 0.19f), (0.03f, Lower - 0.02f), (0.031f, Lower + 0.02f));

    static MeshKit Hand(int way)
    {
        var kit = new MeshKit(7).At(0, 0, 0.048f, roll: -4 * way).Box(0.038f, 0.086f, 0.092f, skin, bevel: 0.017f, vary: 0);
        // Fingers close around whatever the fist holds.
        for (var finger = 0; finger < 4; finger++)
        {
            var height = 0.032f - finger * 0.0212f;
            var reach = finger is 0 or 3 ? -0.006f : 0;
            kit.At(0, height, reach).Tube(0.0112f, skin, 7,
                new(0.004f * way, 0, 0.078f), new(0, 0, 0.107f), new(-0.014f * way, 0, 0.119f), new(-0.034f * way, 0, 0.114f), new(-0.042f * way, 0, 0.094f), new(-0.03f * way, 0, 0.074f));
        }
        return kit.At(0, 0, 0)
            .Tube(0.0135f, skin, 7, new(0, 0.024f, 0.012f), new(-0.014f * way, 0.046f, 0.034f), new(-0.03f * way, 0.052f, 0.064f), new(-0.042f * way, 0.046f, 0.09f))
            .At(-0.042f * way, 0.046f, 0.09f).Ball(0.0135f, skin, 7);
    }
}
