using System.Collections.Concurrent;

namespace Quorin.Desktop;

/// <summary>Things on the graphics card whose owners are gone. The collector runs on a thread that must not touch the card.</summary>
static class GpuGarbage
{
    static readonly ConcurrentQueue<(Action<uint> Delete, uint Id)> waiting = new();

    public static void Add(Action<uint> delete, uint id) => waiting.Enqueue((delete, id));

    public static void Empty()
    {
        while (waiting.TryDequeue(out var item)) item.Delete(item.Id);
    }
}
