namespace Quorin.Tests;

public sealed class WaysThroughTests : IDisposable
{
    readonly Playthrough game = Playthrough.NewRaft();

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(BuildItemId.Stairs)]
    [InlineData(BuildItemId.StairsLong)]
    [InlineData(BuildItemId.Ladder)]
    public void They_lead_to_the_next_storey(BuildItemId kind)
    {
        var tile = (FloorBaseBuilding)game.World.floors[0].baseBuilding!;
        // Behind and before the way up.
        for (var z = -1; z < 4; z++)
            if (z != 0) Put(BuildItemId.Floor, null, tile.Object.ToWorld(new(0, 0, z * 1.5f)), 25);
        if (kind == BuildItemId.Ladder)
        {
            Put(BuildItemId.Wall, tile.Object, new(0, 0.05f, 0.75f), 270);
            Put(kind, tile.Object, new(0, 0.05f, 0.65f), 270);
        }
        else
            Put(kind, tile.Object, new(0, 0.092f, 0));
        var cells = kind == BuildItemId.StairsLong ? 2 : 1;
        Put(BuildItemId.Ceil, tile.Object, new(0, 2.5f, cells * 1.5f));

        game.Player.fpsController.WarpToPosition(tile.Object.ToWorld(new(0, 1.2f, kind == BuildItemId.Ladder ? 0 : -1.3f)));
        game.Player.fpsController.Object.Angles = new(0, 25, 0);
        if (kind == BuildItemId.Ladder) game.Player.rotateX.LocalAngles = new(-50, 0, 0);
        game.Player.Object.InChildren<MouseLook>()!.SaveLocalRotationValues();
        game.Frames(10);
        for (var i = 0; i < 50 && game.Player.fpsController.Object.Position.Y < 4; i++) game.Hold(Key.W, 0.1f);

        game.Run(1);
        Assert.InRange(game.Player.fpsController.Object.Position.Y, 3.6f, 5.5f);
        Assert.Empty(game.Problems);
    }

    [Fact]
    public void A_door_opens_and_closes()
    {
        var tile = game.World.floors[0].Transform!;
        Put(BuildItemId.Door, tile, new(0, 0.05f, 0.75f), 270);
        var frame = game.World.doors[0].Transform!;
        Put(BuildItemId.DoorBox, frame, Vector3.Zero);
        var leaf = game.World.doorWoods[0].Transform!.Child("Leaf")!;
        Assert.Equal(90, leaf.LocalAngles.Y, 0.1f);

        game.Player.fpsController.WarpToPosition(tile.ToWorld(new(0, 1.2f, -0.3f)));
        game.Player.fpsController.Object.Angles = new(0, 25, 0);
        game.Player.rotateX.LocalAngles = default;
        game.Player.Object.InChildren<MouseLook>()!.SaveLocalRotationValues();
        game.Frames(10);
        game.Press("Use");
        game.Run(4);
        Assert.Equal(0, leaf.LocalAngles.Y, 0.1f);

        game.Hold(Key.W, 1);
        Assert.True(tile.ToLocal(game.Player.fpsController.Object.Position).Z > 0.8f, "The way out is free.");
        Assert.Empty(game.Problems);
    }

    static void Put(BuildItemId kind, SceneObject? on, Vector3 at, float yaw = 0)
    {
        var o = EntitiesManager.Instance.CreateTemplateObject(kind);
        o.SetParent(on);
        (o.LocalPosition, o.LocalAngles) = (at, new(0, yaw, 0));
        o.Get<BasePoolingBuilding>()!.OnBuildHammer();
    }
}
