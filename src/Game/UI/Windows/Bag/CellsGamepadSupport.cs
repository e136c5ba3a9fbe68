namespace Quorin;

/// <summary>Works cells with a gamepad: a tap picks an item up or puts it down, a long press uses it.</summary>
public abstract class CellsGamepadSupport : Component
{
    readonly CellMover mover = new();
    GamepadButtonUI moveButton = null!, _dropItemButton = null!;

    protected abstract WindowPopup Window { get; }
    protected abstract GameState OwnState { get; }

    protected abstract BaseSlotUI? GetSelectedSlot();
    protected abstract void Drop();
    protected abstract void Delete();
    protected abstract void ReadMore(InputPlayer input);
    protected virtual void Use(BaseSlotUI cell) { }

    protected virtual void LongPress()
    {
        if (Focused is { } cell && !cell.IsEmpty()) Use(cell);
    }

    protected override void OnCreated()
    {
        moveButton = Button(ActionIds.Submit, () => mover.TryMoveItem(Focused), () => LongPress());
        _dropItemButton = Button(ActionIds.Drop, Drop, Delete);
    }

    protected override void OnFrame()
    {
        var isListening = Window.CanControlGamepad() && ControllerGlyphs.IsGamepadInput && GameManager.Instance.GameState == OwnState;
        moveButton.SetFocus(isListening);
        _dropItemButton.SetFocus(isListening);
        if (!isListening)
        {
            mover.PutBack();
            return;
        }
        moveButton.OnUpdate();
        _dropItemButton.OnUpdate();
        ReadMore(Input.Player);
    }

    /// <summary>A button between the cells takes the press for itself.</summary>
    BaseSlotUI? Focused => Focus.Selected?.Get<BaseSlotUI>() is null ? null : GetSelectedSlot();

    GamepadButtonUI Button(int action, GamepadButtonUI.GamepadButtonCallback pressed, GamepadButtonUI.GamepadButtonCallback longPressed) =>
        new SceneObject($"Button {action}", Object).Add(new GamepadButtonUI())
            .Init(action, Input.Player, GameplayConst.Shared).SetPressedAction(pressed).SetLongPressedAction(longPressed);
}
