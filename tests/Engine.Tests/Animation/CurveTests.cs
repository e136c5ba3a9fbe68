namespace Quorin.Tests;

public sealed class CurveTests
{
    [Fact]
    public void ACurveGoesThroughItsPointsAndNeverBeyond()
    {
        var curve = new Curve((0, 0), (1, 1), (2, 1), (3, -2));
        Assert.Equal([0, 0, 1, 1, -2, -2], ((float[])[-5, 0, 1, 2, 3, 9]).Select(curve.At));
        for (var x = 0f; x < 3; x += 0.01f) Assert.InRange(curve.At(x), -2, 1.0001f);
        Assert.InRange(curve.At(0.5f), 0.3f, 0.7f);
    }
}
