namespace Quorin;

/// <summary>Sews shapes into one mesh that bends with the joints of a body.</summary>
sealed class Tailor(BodyPlan plan)
{
    readonly List<MeshData> shapes = [];
    readonly List<BoneWeights> weights = [];
    int seed;

    /// <param name="softness">The length around each joint in which the shape bends, in metres.</param>
    /// <param name="chain">The bones it lies along; each takes over from the one before.</param>
    public Tailor Sew(Action<MeshKit> shape, float softness, params ReadOnlySpan<string> chain)
    {
        var kit = new MeshKit(++seed);
        shape(kit);
        var mesh = kit.Build(chain[^1]);
        shapes.Add(mesh);
        foreach (var vertex in mesh.Vertices) weights.Add(WeightAt(vertex.Position, softness, chain));
        return this;
    }

    /// <summary>A shape that does not bend.</summary>
    public Tailor Fix(string bone, Action<MeshKit> shape) => Sew(shape, 1, bone);

    public MeshData Finish(string name)
    {
        var all = MeshData.Combine(name, shapes.Select(static shape => (shape, Matrix4x4.Identity, Colour.White)));
        return new(name, all.Vertices, all.Triangles, weights: [.. weights]);
    }

    BoneWeights WeightAt(Vector3 point, float softness, ReadOnlySpan<string> chain)
    {
        for (var i = chain.Length - 1; i > 0; i--)
        {
            var joint = plan[chain[i]].At;
            var onwards = i + 1 < chain.Length ? plan[chain[i + 1]].At - joint : joint - plan[chain[i - 1]].At;
            var share = Vector3.Dot(point - joint, Vector3.Normalize(onwards)) / softness + 0.5f;
            if (share > 0) return BoneWeights.Two(plan.IndexOf(chain[i - 1]), plan.IndexOf(chain[i]), MathF.Min(share, 1));
        }
        return BoneWeights.One(plan.IndexOf(chain[0]));
    }
}
