using Quorin.Weapons;

namespace Quorin.Tests;

public sealed class FishingTests : IDisposable
{
    readonly Playthrough game = Playthrough.NewRaft();

    FishingRod Rod => game.Player.ActiveFishingRod;
    Cork Cork => Rod.corkScript;

    [Fact]
    public void AFishIsCastForFoughtAndLanded()
    {
        game.TakeInHand(ItemType.FishingRod);
        Cast();
        game.RunUntil(() => Cork.currentState == Cork.CorkState.AngryFish, atMost: 20);
        var caught = game.Player.Inventory.GetCountAtInventory(Rod.currentFishTaken);
        game.LandFish();

        var kind = Rod.currentFishTaken;
        Assert.Equal(kind == ItemType.OldShoe ? caught : caught + 1, game.Player.Inventory.GetCountAtInventory(kind));
        Assert.Equal(1, StatsManager.Instance.GetValue(StatisticsId.FishCatch));
        var condition = game.Player.Inventory.activeSlot.slotModel!.propCond[0];
        game.RunUntil(() => !Rod.fishing, atMost: 5);
        Assert.True(game.Player.Inventory.activeSlot.slotModel!.propCond[0] < condition);
        Assert.Empty(game.Problems);
    }

    [Fact]
    public void ACastCanBeCalledBackEvenWhileItFlies()
    {
        game.TakeInHand(ItemType.FishingRod);
        game.Press(MouseButton.Left);
        game.Run(0.7f);
        Assert.True(Rod.corkFlyingSwing);
        game.Press(MouseButton.Right);
        game.Frames(2);
        Assert.False(Rod.corkFlyingSwing);
        Assert.Equal(Cork.corkParent, Cork.Object.Parent);

        Cast();
        game.Press(MouseButton.Right);
        game.Frames(2);
        Assert.False(Rod.fishing);
        Assert.True(game.Ui.fishingStart.Active);
    }

    [Fact]
    public void NobodyFishesThroughHisDeck()
    {
        game.TakeInHand(ItemType.FishingRod);
        var zone = game.Player.fishingZone;
        zone.Object.LocalPosition = new(0, -0.85f, 0.3f);
        game.Run(0.4f);
        Assert.False(zone.IsFree);
        game.Press(MouseButton.Left);
        game.Run(0.3f);
        Assert.False(Rod.corkFlyingSwing);
    }

    public void Dispose() => game.Dispose();

    void Cast()
    {
        game.Press(MouseButton.Left);
        game.RunUntil(() => Rod.fishing, atMost: 6);
        game.Run(0.5f);
    }
}
