namespace Quorin.Engine;

/// <summary>Triangles with colours. They are seen from the side where (b − a) × (c − a) points.</summary>
public sealed class MeshData
{
    public MeshData(string name, Vertex[] vertices, ushort[] triangles, MeshPart[]? parts = null, BoneWeights[]? weights = null)
    {
        (Name, Vertices, Triangles, Weights) = (name, vertices, triangles, weights);
        Parts = parts ?? [new(0, triangles.Length)];
        if (vertices.Length == 0) return;

        Min = Max = vertices[0].Position;
        foreach (var vertex in vertices)
        {
            Min = Vector3.Min(Min, vertex.Position);
            Max = Vector3.Max(Max, vertex.Position);
        }
        Radius = vertices.Max(v => Vector3.Distance(v.Position, Centre));
        MovesInWind = vertices.Any(v => v.Finish.Wind > 0);
        HasTwins = AreTwins(triangles);
    }

    public string Name { get; }
    public Vertex[] Vertices { get; }

    /// <summary>Three places in <see cref="Vertices"/> for each triangle.</summary>
    public ushort[] Triangles { get; }

    /// <summary>One stretch of <see cref="Triangles"/> for each material slot.</summary>
    public MeshPart[] Parts { get; }

    /// <summary>For each vertex of a skinned mesh the bones that move it.</summary>
    public BoneWeights[]? Weights { get; }

    public Vector3 Min { get; }
    public Vector3 Max { get; }
    public Vector3 Centre => (Min + Max) / 2;
    public float Radius { get; }
    public bool MovesInWind { get; }

    /// <summary>Every triangle is followed by its own back, as on blades and leaves: half of them are enough for whoever draws both sides.</summary>
    public bool HasTwins { get; }

    /// <summary>One mesh out of several, each set to its own place.</summary>
    public static MeshData Combine(string name, IEnumerable<(MeshData Mesh, Matrix4x4 Place, Colour Tint)> parts)
    {
        var vertices = new List<Vertex>();
        var triangles = new List<ushort>();
        foreach (var (mesh, place, tint) in parts)
        {
            var first = vertices.Count;
            if (first + mesh.Vertices.Length > MaxVertices)
                throw new ArgumentException($"{name} has more than {MaxVertices} vertices");
            foreach (var vertex in mesh.Vertices) vertices.Add(Placed(vertex, place, tint));
            foreach (var corner in mesh.Triangles) triangles.Add((ushort)(first + corner));
        }
        return new(name, [.. vertices], [.. triangles]);
    }

    static bool AreTwins(ushort[] triangles)
    {
        if (triangles.Length % 6 != 0) return false;
        for (var i = 0; i < triangles.Length; i += 6)
            if (triangles[i] != triangles[i + 4] || triangles[i + 1] != triangles[i + 3] || triangles[i + 2] != triangles[i + 5]) return false;
        return true;
    }

    public const int MaxVertices = 65_535;

    static Vertex Placed(Vertex vertex, Matrix4x4 place, Colour tint)
    {
        vertex.Position = Vector3.Transform(vertex.Position, place);
        vertex.Normal = Vector3.Normalize(Vector3.TransformNormal(vertex.Normal, place));
        if (tint != Colour.White) vertex.Tint = (Colour)vertex.Tint * tint;
        return vertex;
    }
}
