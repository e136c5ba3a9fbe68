namespace Quorin;

/// <summary>The levels of a fighter: the next one is always a little further, and every fifth gives more.</summary>
static class ProgressionTable
{
    const int Levels = 24, First = 40, Longer = 10;

    public static IReadOnlyList<PvPProgressionStage> Stages { get; } = [.. Enumerable.Range(1, Levels).Select(Make)];

    static PvPProgressionStage Make(int number)
    {
        var isGreat = (number + 1) % 5 == 0;
        return new(number * First + number * (number - 1) / 2 * Longer)
        {
            RewardPvPDoubloon = isGreat ? 50 : 15, RewardPearl = isGreat ? 20 : 0, RewardShellPearl = number % 2 == 0 ? 5 : 0,
        };
    }
}
