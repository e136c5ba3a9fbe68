namespace Quorin.Tests;

/// <summary>A sea as a game would lay it out: wide plates and volumes, told apart by layer and tag.</summary>
public sealed class SeaTests : PhysicsTest
{
    const int Surface = 24, Swimmers = 25, Players = 26, Gear = 27;
    const float Wide = 4000;

    public SeaTests()
    {
        for (var layer = 0; layer < 32; layer++)
        {
            Physics.SetCollides(Surface, layer, layer == Gear);
            Physics.SetCollides(Swimmers, layer, layer == Players);
        }
        Plate("Water", top: 1, height: 0.5f, Surface);
        Plate("floor for swimmers", top: -0.6f, height: 1, Swimmers);
        Plate("SwimmingZone", top: 0.5f, height: 20, 0, trigger: true);
    }

    public override void Dispose()
    {
        foreach (var special in (int[])[Surface, Swimmers])
            for (var layer = 0; layer < 32; layer++) Physics.SetCollides(special, layer, true);
        base.Dispose();
    }

    static void Plate(string name, float top, float height, int layer, bool trigger = false) =>
        Box(name, new Vector3(0, top - height / 2, 0), new Vector3(Wide, height, Wide), layer: layer, trigger: trigger);

    [Fact]
    public void GearStaysOnTopAndADroppedItemSinks()
    {
        var hook = Box("hook", new Vector3(700, 3, -300), new Vector3(0.2f), layer: Gear);
        hook.Add<Body>();
        var told = hook.Add<Diary>();
        var item = Box("item", new Vector3(705, 3, -300), new Vector3(0.3f));
        item.Add<Body>();
        var sunk = item.Add<Diary>();
        Steps(150);

        Assert.Equal(1.1f, hook.Position.Y, 0.02f);
        Assert.Equal("touch Water", told.Lines.First());
        Assert.True(item.Position.Y < -2);
        Assert.Equal("enter SwimmingZone", sunk.Lines.First());
    }

    [Fact]
    public void AThrownSphereFindsTheWaterAtASlant()
    {
        var direction = Vector3.Normalize(new Vector3(1, -0.3f, 0.5f));
        Assert.True(Physics.SphereCast(new Vector3(700, 3, -300), 0.2f, direction, 50, LayerMask.Of(Surface), out var hit));
        Near(Vector3.UnitY, hit.Normal, 0.01f);
        Assert.Equal(1, hit.Point.Y, 0.005f);
        Assert.Equal(1.8f / -direction.Y, hit.Distance, 0.02f);
    }

    [Fact]
    public void APlayerSwimsOnTheFloorAndNotOnTheDeck()
    {
        Box("deck", new Vector3(0, 0.9f, 0), new Vector3(4, 0.2f, 4));
        var o = new SceneObject("player") { Layer = Players, Position = new Vector3(0, 2.2f, 0) };
        var player = o.Add(new CharacterBody { Height = 1.8f, Radius = 0.3f });
        var told = o.Add<Diary>();
        Move(Vector3.Zero, 60);
        Assert.Empty(told.Lines);

        Move(new Vector3(3, 0, 0), 120);
        Assert.Equal(["enter SwimmingZone"], told.Lines);
        Assert.InRange(o.Position.Y - 0.9f, -0.61f, -0.57f);
        Assert.InRange(o.Position.X, 5, 6.1f);

        player.Warp(new Vector3(0, 2, 0));
        Move(Vector3.Zero, 5);
        Assert.Equal(["enter SwimmingZone", "exit SwimmingZone"], told.Lines);

        void Move(Vector3 velocity, int frames)
        {
            for (var i = 0; i < frames; i++)
            {
                Frames(1);
                player.Move((velocity - 5 * Vector3.UnitY) * Time.Delta);
            }
        }
    }
}
