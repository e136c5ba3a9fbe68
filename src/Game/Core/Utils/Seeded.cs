namespace Quorin;

/// <summary>Seeds travel between players as whole numbers; 0 stands for chance that nobody shares.</summary>
static class Seeded
{
    public static Random By(int seed) => seed == 0 ? Random.Shared : new Random((ulong)(uint)seed);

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
