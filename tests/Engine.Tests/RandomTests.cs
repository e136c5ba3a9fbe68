namespace Quorin.Tests;

public sealed class RandomTests
{
    [Fact]
    public void ASeedGivesTheSameNumbersForEver()
    {
        var random = new Random(42);
        Assert.Equal(Recorded, Enumerable.Range(0, 6).Select(_ => random.Below(1000)));
    }

    static readonly int[] Recorded = [761, 418, 448, 266, 959, 409];

    [Fact]
    public void EveryKindOfNumberTakesOneDraw()
    {
        Action<Random>[] kinds = [r => r.Below(7), r => r.Between(5, 5), r => r.BetweenInclusive(-3, 3), r => r.Unit(), r => r.Range(1, 1)];
        foreach (var draw in kinds)
        {
            var (one, other) = (new Random(9), new Random(9));
            draw(one);
            other.Next();
            Assert.Equal(other.Next(), one.Next());
        }
    }

    [Fact]
    public void RangesReachTheirEndsAndNoFurther()
    {
        var random = new Random(1);
        Assert.Equal([0, 1, 2], Many(() => random.Below(3)));
        Assert.Equal([-2, -1], Many(() => random.Between(-2, 0)));
        Assert.Equal([4], Many(() => random.Between(4, 4)));
        Assert.Equal([-1, 0, 1], Many(() => random.BetweenInclusive(-1, 1)));
        Assert.Equal(2, Many(() => random.BetweenInclusive(int.MinValue, int.MaxValue) < 0).Count());
        Assert.Throws<ArgumentOutOfRangeException>(() => random.Below(0));
        Assert.Throws<ArgumentOutOfRangeException>(() => random.Between(1, 0));
    }

    [Fact]
    public void TheBallIsFilledEvenly()
    {
        var random = new Random(2);
        var points = Enumerable.Range(0, 20_000).Select(_ => random.InBall()).ToList();
        Assert.All(points, point => Assert.InRange(point.Length(), 0, 1.00001f));
        Assert.InRange(points.Count(point => point.Length() < 0.5f), 2200, 2800);
        Assert.InRange(points.Count(point => point.X > 0), 9600, 10_400);
    }

    static IEnumerable<T> Many<T>(Func<T> draw) => Enumerable.Range(0, 200).Select(_ => draw()).Distinct().Order();
}
