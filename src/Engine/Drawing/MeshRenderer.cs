namespace Quorin.Engine;

/// <summary>Draws a mesh where its object is. Equal meshes in equal materials are drawn together, whatever their colours.</summary>
public sealed class MeshRenderer : Renderer
{
    MeshData? mesh;
    Instance instance;
    int poseVersion = -1;
    Vector3 centre;
    float radius;

    public MeshData? Mesh
    {
        get => mesh;
        set
        {
            mesh = value;
            Changed();
        }
    }

    public override (Vector3 Centre, float Radius) Bounds
    {
        get
        {
            Refresh();
            return (centre, radius);
        }
    }

    /// <summary>Where and in which colour it is drawn.</summary>
    internal ref readonly Instance Instance
    {
        get
        {
            Refresh();
            return ref instance;
        }
    }

    internal BatchKey[]? Batches { get; private set; }

    /// <summary>Looks up the batches again after a change of mesh or materials.</summary>
    internal BatchKey[] FindBatches()
    {
        if (mesh is null) return Batches = [];

        Batches = new BatchKey[mesh.Parts.Length];
        for (var part = 0; part < Batches.Length; part++)
            Batches[part] = BatchKey.Of(mesh, part, Materials[Math.Min(part, Materials.Count - 1)]);
        return Batches;
    }

    protected override void Changed()
    {
        Batches = null;
        poseVersion = -1;
    }

    void Refresh()
    {
        if (poseVersion == Object.PoseVersion) return;

        poseVersion = Object.PoseVersion;
        var matrix = Object.WorldMatrix;
        var scale = Vector3.Abs(Object.WorldScale);
        radius = (mesh?.Radius ?? 0) * MathF.Max(scale.X, MathF.Max(scale.Y, scale.Z));
        centre = Vector3.Transform(mesh?.Centre ?? default, matrix);
        instance = new(matrix, ColourOverride);
    }
}
