namespace Quorin.Tests;

public sealed class CookingTests : IDisposable
{
    readonly Playthrough game = Playthrough.NewRaft();

    public void Dispose() => game.Dispose();

    PlayerInventory Bag => game.Player.Inventory;

    [Fact]
    public void Sea_water_is_boiled_and_drunk()
    {
        var maker = game.PutStation<WaterMaker>(BuildItemId.Watermaker);
        game.TakeInHand(ItemType.Bucket);
        game.LookAt(game.Player.fpsController.Object.Position + new Vector3(-2, -0.8f, 0));
        Assert.True(game.Ui.buttonInteract.Active);
        game.Press("Use");
        game.RunUntil(() => Bag.hotBar[0].IsItemType(ItemType.BucketFull), 6);

        game.Use(maker);
        game.RunUntil(() => Bag.hotBar[0].IsItemType(ItemType.Bucket), 6);
        Assert.True(maker.gotWater);
        game.Use(ItemType.Cup, maker);
        Assert.True(Bag.hotBar[0].IsEmpty());
        game.Use(ItemType.Planks, maker);
        Assert.True(maker.fire!.Active);
        game.RunUntil(() => maker.ready, 25);
        Assert.False(maker.fire.Active);

        game.Use(maker);
        Assert.True(Bag.hotBar[0].IsItemType(ItemType.CupFull));
        game.Player.Stats.currentWater = 0.4f;
        game.LookAt(game.Player.rotateX.Position + new Vector3(-1, 0.2f, 0));
        game.Press("Eat");
        game.Run(3);
        Assert.True(game.Player.Stats.currentWater > 0.5f);
        Assert.True(Bag.hotBar[0].IsItemType(ItemType.Cup));
        Assert.Empty(game.Problems);
    }

    [Fact]
    public void A_fish_is_fried_and_eaten_and_leaves_fat()
    {
        var hearth = game.PutStation<FirePlace>(BuildItemId.Fireplace);
        game.Use(ItemType.Planks, hearth);
        Assert.False(hearth.fire!.Active);
        game.Use(ItemType.RawFish, hearth);
        Assert.True(hearth.fire.Active);
        game.RunUntil(() => hearth.foodType == ItemType.CookedFish, 65);
        Assert.False(hearth.gotWood);

        game.Use(ItemType.Cup, hearth);
        Assert.True(Bag.hotBar[0].IsItemType(ItemType.CupFat));
        Bag.hotBar[0].Clear();
        game.TakeInHand(ItemType.None, 0);
        var before = Bag.GetCountAtInventory(ItemType.CookedFish);
        game.Use(hearth);
        Assert.Equal(before + 1, Bag.GetCountAtInventory(ItemType.CookedFish));

        game.TakeInHand(ItemType.CookedFish);
        game.Player.Stats.currentFood = 0.3f;
        game.LookAt(game.Player.rotateX.Position + new Vector3(-1, 0.2f, 0));
        game.Press("Eat");
        game.Run(3);
        Assert.True(game.Player.Stats.currentFood > 0.35f);
        Assert.Empty(game.Problems);
    }
}
