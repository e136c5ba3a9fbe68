namespace Quorin;

public sealed class InventoryWindowGamepadSupport : CellsGamepadSupport
{
    public InventoryWindow _inventoryWindow = null!;

    protected override WindowPopup Window => _inventoryWindow;
    protected override GameState OwnState => GameState.InventoryMenu;

    protected override BaseSlotUI? GetSelectedSlot() => _inventoryWindow.GetSelectedSlot();
    protected override void Drop() => _inventoryWindow.Button_DropItem();
    protected override void Delete() => _inventoryWindow.Button_DeleteItem();

    protected override void ReadMore(InputPlayer input)
    {
        if (input.Down(ActionIds.ToHotbar)) _inventoryWindow.SwapSlotHotbar();
        if (input.Down(ActionIds.Back)) _inventoryWindow.Button_Close();
    }

    protected override void Use(BaseSlotUI cell)
    {
        var player = Player.Instance;
        var kind = cell.slotModel.GetItemType();
        if (DatabaseItem.isBuildingType.InArray(kind)) player.BuildController.TryBuildThis(cell);
        else if (DatabaseItem.usedType.InArray(kind)) player.FoodController.TryEatThis(cell);
        else if (DatabaseItem.IsDraftItem(kind)) player.PlayerDraftController.TryLearn(cell);
    }
}
