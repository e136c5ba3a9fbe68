namespace Quorin.Tests;

public sealed class CreatureSensesTests : IDisposable
{
    const int PreyLayer = 20, WallLayer = 21;

    static readonly LayerMask prey = LayerMask.Of(PreyLayer);

    readonly SceneObject hunter;

    public CreatureSensesTests()
    {
        GameLoop.Reset();
        hunter = new("hunter");
    }

    [Fact]
    public void SeesWhatStandsMostStraightAhead()
    {
        var aside = Cube("aside", new(4, 0, 5), PreyLayer);
        var ahead = Cube("ahead", new(0.5f, 0, 9), PreyLayer);
        Cube("behind", new(0, 0, -3), PreyLayer);
        Assert.Equal(ahead, Look());

        var wall = Cube("wall", new(0.3f, 0, 6), WallLayer);
        Assert.Equal(aside, Look());
        Assert.Equal(ahead, Look(ignored: LayerMask.Of(WallLayer)));
        wall.SetParent(ahead);
        Assert.Equal(ahead, Look());
        Assert.Null(Look(distance: 3));
    }

    [Fact]
    public void HeightHidesNobodyAndSpiritsAreSeen()
    {
        var bird = Cube("bird", new(0, 8, 1), PreyLayer);
        Assert.Equal(bird, See(bird, opening: 200, out var angle));
        Assert.InRange(angle, 80, 85);
        Assert.Null(See(bird, opening: 160, out _));

        var spirit = new SceneObject("spirit") { Position = new(0, 0, 2) };
        Assert.Equal(spirit, See(spirit, opening: 90, out _));
        spirit.Active = false;
        Assert.Null(See(spirit, opening: 90, out _));
    }

    [Fact]
    public void FindsPlacesToStand()
    {
        Vector3 lost = new(0, 30, 0);
        Assert.Equal(lost, AIUtility.GetPosOnNavMesh(lost, -1));

        var island = Cube("island", new(0, -0.5f, 0), WallLayer);
        island.LocalScale = new(20, 1, 20);
        island.Add<NavigationSurface>().BuildNow();
        Assert.Equal(lost, AIUtility.GetPosOnNavMesh(lost, -1));
        Assert.Equal(0, AIUtility.GetPosOnNavMesh(new(0, 15, 0), -1).Y, 0.01f);
        for (var i = 0; i < 20; i++)
        {
            var place = AIUtility.GetRandomPosOnNavMeshInSphere(Vector3.Zero, 15, -1);
            Assert.True(place.Y is > -0.01f and < 0.01f && MathF.Max(MathF.Abs(place.X), MathF.Abs(place.Z)) < 10, $"{place}");
        }
    }

    public void Dispose() => GameLoop.Reset();

    SceneObject? Look(float distance = 20, LayerMask ignored = default) =>
        AIUtility.WithinSight(hunter, Vector3.Zero, 120, distance, prey, Vector3.Zero, ignored);

    SceneObject? See(SceneObject target, float opening, out float angle) =>
        AIUtility.WithinSight(hunter, Vector3.Zero, opening, 5, target, Vector3.Zero, out angle, LayerMask.None);

    static SceneObject Cube(string name, Vector3 at, int layer)
    {
        var cube = new SceneObject(name) { Position = at, Layer = layer };
        cube.Add<BoxCollider>();
        return cube;
    }
}
