namespace Quorin;

/// <summary>
/// The arms as their owner sees them, for both bodies on the same joints. Forearms are led by their wrists, so that
/// a clip says where on the screen a hand is; the sleeves reach back behind the eyes.
/// </summary>
public static class FirstPersonArms
{
    /// <summary>Where the wrists are modelled, to the right and left.</summary>
    public static readonly Vector3 Rest = new(0.24f, -0.26f, 0.42f);

    static readonly (string Side, int Way)[] sides = [("Right", 1), ("Left", -1)];
    static readonly BodyPlan plan = MakePlan();
    static readonly Lazy<MeshData> male = new(() => Sew("MaleArms", 1, BodyColours.Skin, Palette.FadedBlue));
    static readonly Lazy<MeshData> female = new(() => Sew("FemaleArms", 0.86f, BodyColours.Skin, Palette.FadedRed));

    public static (SceneObject Right, SceneObject Left) Build(SceneObject root)
    {
        var skeleton = plan.Grow(root);
        AddSkin(root, skeleton, SexPlayerType.Male, male.Value);
        AddSkin(root, skeleton, SexPlayerType.Female, female.Value);
        return (Grip(0), Grip(1));

        SceneObject Grip(int i) => HandModel.AddGrip(skeleton.Bones[plan.IndexOf($"{sides[i].Side}Hand")], sides[i].Side, sides[i].Way, 1);
    }

    /// <summary>Shows the arms that belong to a body.</summary>
    public static void Show(SceneObject root, SexPlayerType type)
    {
        foreach (var look in (SexPlayerType[])[SexPlayerType.Male, SexPlayerType.Female])
            root.Child(look.ToString())?.Active = look == type;
    }

    static void AddSkin(SceneObject root, Skeleton skeleton, SexPlayerType type, MeshData mesh) =>
        new SceneObject(type.ToString(), root) { Layer = Layers.FirstPerson, Active = type == SexPlayerType.Male }
            .Add(new SkinnedRenderer { Mesh = mesh, Skeleton = skeleton, CastsShadow = false });

    static BodyPlan MakePlan()
    {
        var plan = new BodyPlan().Add("Sway", "", Vector3.Zero);
        foreach (var (side, way) in sides)
        {
            var wrist = Rest * new Vector3(way, 1, 1);
            plan.Add($"{side}Forearm", "Sway", wrist);
            HandModel.AddJoints(plan, side, way, $"{side}Forearm", wrist, default, 1);
        }
        return plan;
    }

    static MeshData Sew(string name, float girth, Colour skin, Colour shirt)
    {
        var tailor = new Tailor(plan);
        foreach (var (side, way) in sides)
        {
            var wrist = Rest * new Vector3(way, 1, 1);
            HandModel.Sew(tailor, plan, side, way, skin, 1, girth);
            tailor.Sew(kit => Forearm(kit.Around(wrist.X, wrist.Y, wrist.Z), girth, skin, shirt), 0.05f, $"{side}Forearm", $"{side}Hand");
        }
        return tailor.Finish(name);
    }

    static void Forearm(MeshKit kit, float girth, Colour skin, Colour shirt)
    {
        kit.Limb(10, skin, Vector3.UnitY, R(-0.3f, 0.042f, 0.046f), R(-0.19f, 0.043f, 0.048f), R(-0.11f, 0.034f, 0.039f), R(-0.045f, 0.025f, 0.031f), R(-0.008f, 0.0212f, 0.028f), R(0.012f, 0.0192f, 0.0285f), R(0.034f, 0.012f, 0.02f));
        // A rolled-up sleeve, then the upper arm.
        kit.Limb(10, Colour.Mix(shirt, Colour.White, 0.18f), Vector3.UnitY, R(-0.285f, 0.05f, 0.054f), R(-0.28f, 0.053f, 0.057f), R(-0.247f, 0.0525f, 0.0565f), R(-0.24f, 0.048f, 0.052f));
        kit.Limb(10, shirt, Vector3.UnitY, (new(0, 0, -0.265f), 0.05f, 0.054f), (new(0, -0.02f, -0.36f), 0.052f, 0.056f), (new(0, -0.2f, -0.6f), 0.06f, 0.065f));

        (Vector3, float, float) R(float z, float across, float high) => (new(0, 0, z), across * girth, high * girth);
    }
}
