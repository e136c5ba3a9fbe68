using System.Collections.Concurrent;
using System.Runtime.CompilerServices;

namespace Quorin.Engine;

/// <summary>What can be drawn in one call: a part of one mesh in one material. Equal pairs share one key.</summary>
public sealed class BatchKey
{
    static readonly ConditionalWeakTable<MeshData, Dictionary<(int, Material), BatchKey>> known = [];
    static readonly ConcurrentStack<int> free = new();
    static int count;

    BatchKey(MeshData mesh, int part, Material material) =>
        (Mesh, Part, Material, Index) = (mesh, part, material, free.TryPop(out var index) ? index : count++);

    /// <summary>Its mesh is gone, and another may have the number.</summary>
    ~BatchKey() => free.Push(Index);

    public MeshData Mesh { get; }
    public int Part { get; }
    public Material Material { get; }
    internal int Index { get; }

    internal static BatchKey Of(MeshData mesh, int part, Material material)
    {
        var ofMesh = known.GetOrCreateValue(mesh);
        if (!ofMesh.TryGetValue((part, material), out var key))
            ofMesh[(part, material)] = key = new(mesh, part, material);
        return key;
    }
}
