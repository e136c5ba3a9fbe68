namespace Quorin.Tests;

public class InventoryChangeTests
{
    [Fact]
    public void Whatever_changes_in_the_bag_is_told_once_and_shown_everywhere()
    {
        using var game = Playthrough.NewRaft();
        game.Run(1);
        var told = 0;
        void Count() => told++;
        PlayerInventory.Changed += Count;
        var bag = game.Player.Inventory;

        game.Frames(5);
        Assert.Equal(0, told);

        bag.AddItem(ItemType.Planks, 3, hotBarInclude: true);
        bag.AddItem(ItemType.Rope, 2, hotBarInclude: true);
        game.Frames(5);
        Assert.Equal(1, told);
        Assert.Contains(game.Ui.BottomPanelWindow.HotBarCells, static cell => cell.counterText.Text == "3" && cell.iconItem.Object.Active);
        Assert.Contains(SaveLoadManager.Instance.SavingPlayerDatas["player0"]!.savingPlayerSlots, static slot => slot is { propId: (int)ItemType.Planks, propQuant: 3 });

        bag.activeSlot.slotModel!.Clear();
        game.Run(1);
        Assert.Equal((int)ItemType.None, game.Player.armsAnimator.AnimItemType);
        PlayerInventory.Changed -= Count;
    }
}
