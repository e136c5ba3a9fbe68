namespace Quorin;

/// <summary>The shark's body on its bones. Its origin lies between the front fins, below the belly.</summary>
public static class SharkModel
{
    /// <summary>The middle of the body above the origin.</summary>
    const float Height = 0.42f;

    static readonly Colour back = Colour.Hex("#4A6170"), belly = Colour.Hex("#D9DFDC"), mouth = Colour.Hex("#7E2F33"), eye = Colour.Hex("#14181C"), gills = Colour.Hex("#33454F");

    /// <summary>Each bone with its joint and the bone it hangs on. Meshes count them in this order.</summary>
    static readonly (string Name, string Parent, Vector3 Joint)[] joints =
    [
        ("Trunk", "", new(0, Height, 0)),
        ("Head", "Trunk", new(0, Height, 0.35f)),
        ("Jaw", "Head", new(0, Height - 0.12f, 0.34f)),
        ("Tail1", "Trunk", new(0, Height, -0.5f)),
        ("Tail2", "Tail1", new(0, Height, -1.25f)),
        ("Tail3", "Tail2", new(0, Height, -2.05f)),
    ];

    const int Jaw = 2;

    static readonly Lazy<MeshData> mesh = new(Build);

    /// <summary>Adds bones and skin below an object.</summary>
    public static SkinnedRenderer AddTo(SceneObject o)
    {
        var bones = new Dictionary<string, SceneObject> { [""] = o };
        foreach (var (name, parent, joint) in joints)
            bones[name] = new SceneObject(name, bones[parent]) { Position = o.ToWorld(joint) };
        var skeleton = o.Add<Skeleton>();
        skeleton.Bind([.. joints.Select(joint => bones[joint.Name])]);
        return o.Add(new SkinnedRenderer { Mesh = mesh.Value, Skeleton = skeleton });
    }

    static MeshData Build()
    {
        var body = BuildBody();
        var jaw = BuildJaw();
        var all = MeshData.Combine("Shark", [(body, Matrix4x4.Identity, Colour.White), (jaw, Matrix4x4.Identity, Colour.White)]);
        var weights = all.Vertices.Select((vertex, i) => i < body.Vertices.Length ? WeightAt(vertex.Position.Z) : BoneWeights.One(Jaw));
        return new(all.Name, all.Vertices, all.Triangles, weights: [.. weights]);
    }

    static MeshData BuildBody()
    {
        var kit = new MeshKit(3).Around(0, Height, 0).Like(gloss: 0.55f);
        kit.Hull(12, back, belly,
            (1.2f, 0.01f, 0.07f, 0.05f), (1.08f, 0.12f, 0.15f, -0.02f), (0.85f, 0.24f, 0.24f, -0.08f), (0.55f, 0.33f, 0.32f, -0.14f),
            (0.3f, 0.38f, 0.37f, -0.33f), (0, 0.41f, 0.41f, -0.39f), (-0.5f, 0.38f, 0.38f, -0.37f), (-1.1f, 0.28f, 0.28f, -0.27f),
            (-1.7f, 0.16f, 0.17f, -0.15f), (-2.2f, 0.07f, 0.09f, -0.07f), (-2.5f, 0.03f, 0.08f, -0.06f));
        AddFins(kit);
        AddFace(kit);
        return kit.Build("SharkBody");
    }

    static void AddFins(MeshKit kit)
    {
        var dark = Colour.Hex("#3D5260");
        kit.At(0, 0, 0);
        Fin(kit, dark, new(0, 0.36f, 0.12f), new(0, 0.34f, -0.62f), new(0, 0.86f, -0.58f), new(0, 0.98f, -0.44f));
        Fin(kit, dark, new(0, 0.12f, -1.72f), new(0, 0.1f, -1.95f), new(0, 0.25f, -2), new(0, 0.27f, -1.94f));
        Fin(kit, dark, new(0, 0.06f, -2.3f), new(0, 0, -2.56f), new(0, 0.68f, -3.12f), new(0, 0.74f, -3.04f));
        Fin(kit, dark, new(0, 0, -2.56f), new(0, -0.04f, -2.32f), new(0, -0.42f, -2.78f), new(0, -0.4f, -2.86f));
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            Fin(kit, dark, new(side * 0.34f, -0.2f, 0.22f), new(side * 0.34f, -0.22f, -0.22f), new(side * 1.02f, -0.44f, -0.5f), new(side * 1.1f, -0.45f, -0.36f));
            Fin(kit, dark, new(side * 0.16f, -0.2f, -1.2f), new(side * 0.15f, -0.2f, -1.42f), new(side * 0.4f, -0.34f, -1.58f), new(side * 0.42f, -0.34f, -1.48f));
        }
    }

    /// <summary>Thick at its root, sharp at its edge.</summary>
    static void Fin(MeshKit kit, Colour colour, Vector3 front, Vector3 rear, Vector3 tipRear, Vector3 tip)
    {
        var across = Vector3.Normalize(Vector3.Cross(rear - front, tip - front)) * 0.055f;
        kit.Cloth(front + across, rear, tipRear, tip, 0, colour, 1, 1);
        kit.Cloth(front - across, rear, tipRear, tip, 0, colour, 1, 1);
    }

    static void AddFace(MeshKit kit)
    {
        foreach (var side in (ReadOnlySpan<int>)[-1, 1])
        {
            kit.Like(gloss: 1).At(side * 0.245f, 0.1f, 0.82f).Ball(0.032f, eye, 6);
            kit.Like();
            for (var gill = 0; gill < 4; gill++)
                kit.At(side * (0.372f + gill * 0.006f), 0.02f, 0.32f - gill * 0.07f, yaw: side * 7).Box(0.02f, 0.16f, 0.014f, gills, 0);
        }
        kit.At(0, -0.11f, 0.62f).Box(0.44f, 0.03f, 0.5f, mouth, 0);
        AddTeeth(kit, height: -0.13f, isUpper: true);
    }

    static MeshData BuildJaw()
    {
        var kit = new MeshKit(5).Around(0, Height, 0).Like(gloss: 0.4f);
        kit.Hull(10, mouth, belly, (0.94f, 0.05f, -0.12f, -0.15f), (0.82f, 0.19f, -0.12f, -0.2f), (0.55f, 0.29f, -0.13f, -0.28f), (0.28f, 0.33f, -0.14f, -0.33f));
        AddTeeth(kit, height: -0.11f, isUpper: false);
        return kit.Build("SharkJaw");
    }

    static void AddTeeth(MeshKit kit, float height, bool isUpper)
    {
        const int count = 13;
        kit.Like(gloss: 0.7f);
        for (var i = 0; i < count; i++)
        {
            // Around the front of the mouth, from one corner to the other.
            var (sin, cos) = MathF.SinCos((i / (count - 1f) - 0.5f) * 2.7f);
            kit.At(sin * 0.235f, height, 0.55f + cos * 0.36f, pitch: isUpper ? 180 : 0).Lathe(3, Palette.Bone, (0.026f, 0), (0, 0.085f));
        }
    }

    static BoneWeights WeightAt(float z) => z switch
    {
        > 0 => Between(0, 1, (z - 0.15f) / 0.4f),
        > -0.9f => Between(0, 3, (-0.2f - z) / 0.6f),
        > -1.65f => Between(3, 4, (-0.95f - z) / 0.6f),
        _ => Between(4, 5, (-1.75f - z) / 0.6f),
    };

    static BoneWeights Between(int bone, int other, float share) => BoneWeights.Two(bone, other, Math.Clamp(share, 0, 1));
}
