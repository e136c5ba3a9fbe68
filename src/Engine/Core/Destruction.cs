namespace Quorin.Engine;

/// <summary>Objects waiting for the end of a frame to be destroyed.</summary>
static class Destruction
{
    static readonly List<(LiveObject Target, double Due)> scheduled = [];

    public static void Schedule(LiveObject target, float seconds) => scheduled.Add((target, Time.ExactNow + seconds));

    public static void Run()
    {
        for (var i = 0; i < scheduled.Count; i++)
        {
            var (target, due) = scheduled[i];
            if (due > Time.ExactNow && !target.IsDestroyed) continue;

            scheduled.RemoveAt(i--);
            LiveObject.DestroyNow(target);
        }
    }

    public static void Clear() => scheduled.Clear();
}
