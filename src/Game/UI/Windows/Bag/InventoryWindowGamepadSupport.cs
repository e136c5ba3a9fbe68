namespace Quorin;

public sealed class InventoryWindowGamepadSupport : CellsGamepadSupport<InventoryWindow>
{
    protected override void Use(BaseSlotUI cell)
    {
        var player = Player.Instance;
        var kind = cell.slotModel.GetItemType();
        if (DatabaseItem.isBuildingType.InArray(kind)) player.BuildController.TryBuildThis(cell);
        else if (DatabaseItem.usedType.InArray(kind)) player.FoodController.TryEatThis(cell);
        else if (DatabaseItem.IsDraftItem(kind)) player.PlayerDraftController.TryLearn(cell);
    }
}
