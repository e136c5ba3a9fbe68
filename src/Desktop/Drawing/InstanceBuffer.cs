using Quorin.Engine;

namespace Quorin.Desktop;

/// <summary>Carries the places and colours of all copies of a view to the graphics card in one go.</summary>
sealed unsafe class InstanceBuffer
{
    readonly uint id = Gl.NewBuffer();
    int capacity;

    /// <param name="clear">What shines through, or everything else.</param>
    public void Draw(DrawList list, Action<BatchKey> prepare, bool clear = false)
    {
        Upload(list, clear);
        var first = 0;
        foreach (var batch in list.Batches)
        {
            if (batch.Key.Material.IsClear != clear) continue;

            prepare(batch.Key);
            // A mesh seen for the first time binds buffers of its own.
            var mesh = GpuMesh.Of(batch.Key.Mesh);
            Gl.BindBuffer(Gl.ArrayBuffer, id);
            mesh.Draw(batch.Key.Part, first, batch.Count);
            first += batch.Count;
        }
    }

    /// <summary>Draws one mesh that brings its place along, in the given colour.</summary>
    public void DrawOne(GpuMesh mesh, int part, in Instance instance)
    {
        Gl.BindBuffer(Gl.ArrayBuffer, id);
        if (capacity == 0) Reserve(1);
        Gl.BufferPart(Gl.ArrayBuffer, 0, new ReadOnlySpan<Instance>(in instance));
        mesh.Draw(part, 0, 1);
    }

    void Upload(DrawList list, bool clear)
    {
        Gl.BindBuffer(Gl.ArrayBuffer, id);
        // A fresh reservation spares the wait for the draw calls that still read the old one.
        Reserve(Math.Max(capacity, list.InstanceCount));
        var at = 0;
        foreach (var batch in list.Batches)
        {
            if (batch.Key.Material.IsClear != clear) continue;

            Gl.BufferPart(Gl.ArrayBuffer, at * sizeof(Instance), batch.Instances);
            at += batch.Count;
        }
    }

    void Reserve(int count)
    {
        capacity = count;
        Gl.ReserveBuffer(Gl.ArrayBuffer, Math.Max(1, count) * sizeof(Instance));
    }
}
