namespace Quorin.Engine;

/// <summary>All running routines and delayed calls, in the order they were started.</summary>
static class Routines
{
    static readonly List<Routine> running = [];
    static readonly List<DelayedCall> delayed = [];

    public static void Add(Routine routine) => running.Add(routine);
    public static void Add(DelayedCall call) => delayed.Add(call);

    public static void Cancel(Component owner, string? id) =>
        delayed.ForEach(call => call.IsCancelled |= ReferenceEquals(call.Owner, owner) && (id is null || call.Id == id));

    public static void Continue(Wait? moment = null)
    {
        var count = running.Count;
        for (var i = 0; i < count; i++) running[i].Continue(moment);
        running.RemoveAll(static r => r.Done);
    }

    public static void RunDelayedCalls()
    {
        var count = delayed.Count;
        for (var i = 0; i < count; i++)
        {
            var call = delayed[i];
            if (call.IsCancelled || Time.ExactNow < call.Due) continue;

            call.IsCancelled = true;
            call.Owner.Guarded(_ => call.Action());
        }
        delayed.RemoveAll(static c => c.IsCancelled);
    }

    public static void Clear()
    {
        running.Clear();
        delayed.Clear();
    }

    internal sealed record DelayedCall(Component Owner, string? Id, double Due, Action Action)
    {
        public bool IsCancelled { get; set; }
    }
}
