namespace Quorin;

/// <summary>Works the chest window with a gamepad.</summary>
public sealed class ChestInventoryGamepadSupport : Component
{
    public ChestInventoryWindow _window = null!;

    readonly CellMover mover = new();
    GamepadButtonUI _dropItemButton = null!;

    protected override void OnCreated() => _dropItemButton = Object.Add(new GamepadButtonUI())
        .Init(ActionIds.Drop, Input.Player, GameplayConst.Shared)
        .SetPressedAction(_window.Button_DropItem)
        .SetLongPressedAction(_window.Button_DeleteItem);

    protected override void OnFrame()
    {
        if (!_window.CanControlGamepad())
        {
            mover.PutBack();
            return;
        }
        var isListening = ControllerGlyphs.IsGamepadInput && GameManager.Instance.GameState == GameState.ChestInventory;
        _dropItemButton.SetFocus(isListening);
        if (!isListening) return;

        _dropItemButton.OnUpdate();
        var input = Input.Player;
        if (input.ReleasedBefore(ActionIds.Submit, GameplayConst.Shared.longPressDelay)) mover.TryMoveItem(_window.GetSelectedSlot());
        if (input.Down(ActionIds.ToHotbar)) _window.PutHotbar();
        if (input.Down(ActionIds.ChangeSide)) _window.ChangeSlots();
        if (input.Down(ActionIds.Rename)) _window.Button_RenameChestName();
        else if (input.Down(ActionIds.Back)) _window.Button_Close();
    }
}
