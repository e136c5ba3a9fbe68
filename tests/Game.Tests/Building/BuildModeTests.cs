namespace Quorin.Tests;

public sealed class BuildModeTests : IDisposable
{
    readonly Playthrough game = Playthrough.NewRaft();

    public void Dispose() => game.Dispose();

    [Fact]
    public void A_floor_is_built_beside_the_first()
    {
        var hammer = TakeInHand(ItemType.Hammer);
        Give(ItemType.Planks, 8);
        Give(ItemType.Rope, 4);
        game.Player.Interactions.BuildOn(BuildItemId.Floor);
        LookAt(game.World.floors[0].Transform!.ToWorld(new(1.5f, 0, 0)));
        game.Frames(3);
        Assert.True(game.Player.Interactions.canBuild);

        game.Press("Use");

        Assert.Equal(2, game.World.floors.Count);
        Assert.Empty(game.Problems);
    }

    SlotModel TakeInHand(ItemType tool)
    {
        var inventory = game.Player.Inventory;
        inventory.hotBar[0].Put(tool, 1, 100, 1, "");
        game.Ui.BottomPanelWindow.SelectSlot(0);
        game.Frames(3);
        return inventory.hotBar[0];
    }

    void Give(ItemType item, int count) => game.Player.Inventory.onlyInventoryCells.First(cell => cell.IsEmpty()).Put(item, count, 0, 20, "");

    void LookAt(Vector3 place)
    {
        var eyes = game.Player.rotateX;
        var way = Vector3.Normalize(place - eyes.Position);
        game.Player.fpsController.Object.Angles = new(0, MathF.Atan2(way.X, way.Z) * 180 / MathF.PI, 0);
        eyes.LocalAngles = new(-MathF.Asin(way.Y) * 180 / MathF.PI, 0, 0);
        game.Player.Object.InChildren<MouseLook>()!.SaveLocalRotationValues();
    }
}
