namespace Quorin;

/// <summary>Seeds travel between players as whole numbers; 0 stands for a new one from the clock.</summary>
static class Seeded
{
    public static Random By(int seed) => seed == 0 ? ByClock() : new Random((ulong)(uint)seed);
    public static Random ByClock() => new((ulong)DateTime.UtcNow.Ticks);

    /// <summary>Takes one draw for each element but the last, from the end on.</summary>
    public static void Shuffle<T>(this Random random, IList<T> list)
    {
        for (var n = list.Count; n > 1; n--)
        {
            var k = random.Below(n);
            (list[n - 1], list[k]) = (list[k], list[n - 1]);
        }
    }
}
