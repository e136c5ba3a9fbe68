namespace Quorin;

/// <summary>Works the bag with a gamepad: a tap picks an item up or puts it down, a long press uses it.</summary>
public sealed class InventoryWindowGamepadSupport : Component
{
    public InventoryWindow _inventoryWindow = null!;

    readonly CellMover mover = new();
    GamepadButtonUI _dropItemButton = null!;
    bool isUsed;

    protected override void OnCreated() => _dropItemButton = Object.Add(new GamepadButtonUI())
        .Init(ActionIds.Drop, Input.Player, GameplayConst.Shared)
        .SetPressedAction(_inventoryWindow.Button_DropItem)
        .SetLongPressedAction(_inventoryWindow.Button_DeleteItem);

    protected override void OnFrame()
    {
        if (!_inventoryWindow.CanControlGamepad())
        {
            mover.PutBack();
            return;
        }
        var isListening = ControllerGlyphs.IsGamepadInput && GameManager.Instance.GameState == GameState.InventoryMenu;
        _dropItemButton.SetFocus(isListening);
        if (!isListening) return;

        _dropItemButton.OnUpdate();
        var (input, times) = (Input.Player, GameplayConst.Shared);
        if (input.Down(ActionIds.Submit)) isUsed = false;
        if (input.ReleasedBefore(ActionIds.Submit, times.longPressDelay)) mover.TryMoveItem(_inventoryWindow.GetSelectedSlot());
        else if (!isUsed && input.HeldFor(ActionIds.Submit, times.longPressDelay + times.longPressDuration))
        {
            isUsed = true;
            TryUseItem(_inventoryWindow.GetSelectedSlot());
        }
        if (input.Down(ActionIds.ToHotbar)) _inventoryWindow.SwapSlotHotbar();
        if (input.Down(ActionIds.Back)) _inventoryWindow.Button_Close();
    }

    static void TryUseItem(BaseSlotUI? selected)
    {
        if (selected is null || selected.IsEmpty()) return;

        var player = Player.Instance;
        var kind = selected.slotModel.GetItemType();
        if (DatabaseItem.isBuildingType.InArray(kind)) player.BuildController.TryBuildThis(selected);
        else if (DatabaseItem.usedType.InArray(kind)) player.FoodController.TryEatThis(selected);
        else if (DatabaseItem.IsDraftItem(kind)) player.PlayerDraftController.TryLearn(selected);
    }
}
