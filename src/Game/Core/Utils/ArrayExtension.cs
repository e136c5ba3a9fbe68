namespace Quorin;

public static class ArrayExtension
{
    /// <summary>Shuffles in place. The same seed gives the same order on every machine; 0 gives a new one each time.</summary>
    public static void Shuffle<T>(this T[] array, int seed) => Seeded.By(seed).Shuffle(array);

    /// <summary>A shuffled copy.</summary>
    public static T[] ShuffleCreate<T>(this T[] array, int seed)
    {
        T[] copy = [.. array];
        copy.Shuffle(seed);
        return copy;
    }

    public static T GetRandom<T>(this T[] ar) => ar[Random.Shared.Between(0, ar.Length)];
}
