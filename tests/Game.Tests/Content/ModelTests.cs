namespace Quorin.Tests;

public sealed class ModelTests
{
    const int MostTriangles = 1200;

    public static TheoryData<string> Names => [.. Models.Names];

    [Theory]
    [MemberData(nameof(Names))]
    public void EveryModelKeepsItsBudgetAndIsLighterFromAfar(string name)
    {
        MeshData near = Models.Get(name), far = Models.Get(name, isCoarse: true);
        Assert.InRange(near.Triangles.Length / 3, 1, MostTriangles);
        Assert.True(far.Triangles.Length < near.Triangles.Length);
        Assert.All(near.Vertices, v => Assert.Equal(1, v.Normal.Length(), 0.01f));
    }

    [Fact]
    public void TilesFitSideBySideAndEndJustBelowTheWalkingHeight()
    {
        for (var variant = 0; variant < 4; variant++)
        {
            var tile = Models.Get("Floor", variant);
            Assert.InRange(tile.Max.Y, 0.08f, 0.1f);
            Assert.InRange(tile.Max.X, 0.7f, 0.755f);
            Assert.InRange(tile.Max.Z, 0.7f, 0.755f);
        }
    }
}
