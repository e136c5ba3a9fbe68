namespace Quorin;

/// <summary>A whole player as the others see him: limbs on joints, standing on the origin.</summary>
public static class PlayerBody
{
    const float Hip = 0.92f, Thigh = 0.44f, Arm = 0.29f;

    static readonly Colour skin = Colour.Hex("#B87A52"), hair = Colour.Hex("#4A3020");

    public static Template Male { get; } = new("Male", root => Build(root, Palette.FadedBlue, 0.2f));
    public static Template Female { get; } = new("Female", root => Build(root, Palette.FadedRed, 0.17f));

    static void Build(SceneObject root, Colour shirt, float shoulders)
    {
        root.Add<CustomizationPlayer>();
        var hips = Joint(root, "Hips", new(0, Hip, 0), new MeshKit(1).Box(0.32f, 0.2f, 0.2f, Palette.DarkWood, 0.05f));
        var spine = Joint(hips, "Spine", new(0, 0.08f, 0), new MeshKit(2).At(0, 0.24f, 0).Box(2 * shoulders, 0.46f, 0.23f, shirt, 0.07f));
        var head = Joint(spine, "Head", new(0, 0.52f, 0), new MeshKit(3)
            .At(0, 0.02f, 0).Lathe(8, skin, (0.05f, -0.06f), (0.05f, 0.05f)).At(0, 0.16f, 0.01f).Box(0.19f, 0.24f, 0.21f, skin, 0.05f)
            .At(0, 0.24f, -0.015f).Box(0.21f, 0.12f, 0.23f, hair, 0.04f));
        head.LocalScale = new(0.95f);
        foreach (var (side, way) in (ReadOnlySpan<(string, int)>)[("Right", 1), ("Left", -1)])
        {
            var arm = Limb(spine, $"{side}Arm", new((shoulders + 0.05f) * way, 0.42f, 0), Arm, 0.058f, shirt);
            Limb(arm, $"{side}Forearm", new(0, -Arm, 0), Arm, 0.046f, skin);
            var leg = Limb(hips, $"{side}Leg", new(0.09f * way, -0.06f, 0), Thigh, 0.085f, Palette.DarkWood);
            Limb(leg, $"{side}Shin", new(0, -Thigh, 0), Thigh - 0.02f, 0.062f, skin);
        }
        root.Add(new Animator { Animations = PlayerMachine.Body });
    }

    static SceneObject Limb(SceneObject parent, string name, Vector3 at, float length, float radius, Colour colour) =>
        Joint(parent, name, at, new MeshKit(4).Lathe(8, colour, (radius * 0.8f, -length - 0.02f), (radius, -length * 0.4f), (radius, 0.03f)));

    static SceneObject Joint(SceneObject parent, string name, Vector3 at, MeshKit shape)
    {
        var joint = new SceneObject(name, parent) { LocalPosition = at };
        joint.Add(new MeshRenderer { Mesh = shape.Build(name) });
        return joint;
    }
}
