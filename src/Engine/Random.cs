namespace Quorin.Engine;

/// <summary>PCG32: the same seed gives the same numbers on every machine.</summary>
public sealed class Random(ulong seed)
{
    const ulong Multiplier = 6364136223846793005;
    const ulong Increment = 1442695040888963407;

    ulong state = unchecked((seed + Increment) * Multiplier + Increment);

    public static Random Shared { get; private set; } = new((ulong)DateTime.UtcNow.Ticks);

    public uint Next()
    {
        var old = state;
        state = unchecked(old * Multiplier + Increment);
        var mixed = (uint)(((old >> 18) ^ old) >> 27);
        return BitOperations.RotateRight(mixed, (int)(old >> 59));
    }
}
