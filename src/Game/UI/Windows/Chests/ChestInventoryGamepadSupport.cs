namespace Quorin;

public sealed class ChestInventoryGamepadSupport : CellsGamepadSupport
{
    public ChestInventoryWindow _window = null!;

    protected override WindowPopup Window => _window;
    protected override GameState OwnState => _window.OwnState;

    protected override BaseSlotUI? GetSelectedSlot() => _window.GetSelectedSlot();
    protected override void Drop() => _window.Button_DropItem();
    protected override void Delete() => _window.Button_DeleteItem();

    protected override void ReadMore(InputPlayer input)
    {
        if (input.Down(ActionIds.ToHotbar)) _window.PutHotbar();
        if (input.Down(ActionIds.ChangeSide)) _window.ChangeSlots();
        if (input.Down(ActionIds.Rename) && _window.CanRename) _window.Button_RenameChestName();
        else if (input.Down(ActionIds.Back)) _window.Button_Close();
    }
}
