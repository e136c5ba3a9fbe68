namespace Quorin.Tests;

public sealed class ActiveItemTests : PlayerTest
{
    static ActiveItem Active => Player.Inventory.activeSlot;

    [Fact]
    public void AChosenToolComesOutWithItsButtonAndLeavesWithTheNextOne()
    {
        Choose(ItemType.Axe);
        Assert.True(Hud.chopButton.Active);
        Step(2);
        Assert.True(Player.axe.Object.Active);

        Choose(ItemType.Spear);
        Step(2);
        Assert.False(Player.axe.Object.Active || Hud.chopButton.Active);
        Assert.True(Player.spear.Object.Active);
    }

    [Fact]
    public void WaterEmptiesTheHandsAndTheDeckFillsThemAgain()
    {
        Choose(ItemType.Hammer);
        Step(2);
        Player.fpsController.StartSwimming();
        Assert.False(Player.hammer.Object.Active || Hud.buildingPlan.Active);

        Player.fpsController.StopSwimming();
        Step(2);
        Assert.True(Player.hammer.Object.Active && Hud.buildingPlan.Active);
    }

    [Fact]
    public void InTheWaterTheSpearStaysAwayButACompassDoesNot()
    {
        Player.CurrentState = PlayerState.Sit;
        Choose(ItemType.Spear);
        Assert.Equal(0, Player.armsAnimator.AnimItemType);
        Choose(ItemType.Compas);
        Assert.Equal((int)ItemType.Compas, Player.armsAnimator.AnimItemType);
    }

    [Fact]
    public void TakingSomethingBlocksTheHandsForTheWholeGesture()
    {
        var moments = new List<string>();
        Player.armsAnimator.TakeAnimation(() => moments.Add("start"), () => moments.Add("middle"));
        Assert.True(Player.armsAnimator.BlockChangeActiveItem);
        Run(0.1f);
        Assert.Equal(["start"], moments);
        Run(0.3f);
        Assert.Equal(["start", "middle"], moments);
        Assert.True(Player.armsAnimator.canTake);
        Run(0.2f);
        Assert.False(Player.armsAnimator.BlockChangeActiveItem || Player.armsAnimator.canTake || Player.armsAnimator.IsItemTakeAnim());
    }

    static void Choose(ItemType item)
    {
        var slot = new SlotModel();
        slot.Put(item, 1, 100, 1, null);
        Active.SetSlotModel(slot);
    }
}
