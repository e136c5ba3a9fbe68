namespace Quorin;

public sealed class TrasherInventoryWindowGamepadSupport : CellsGamepadSupport
{
    public TrasherInventoryWindow _window = null!;

    protected override WindowPopup Window => _window;
    protected override GameState OwnState => GameState.TradeTrasher;

    protected override BaseSlotUI? GetSelectedSlot() => _window.GetSelectedSlot();
    protected override void Drop() => _window.Button_DropItem();
    protected override void Delete() => _window.Button_DeleteItem();

    /// <summary>Sells, wherever the selection is.</summary>
    protected override void LongPress() => _window.Button_ExchangeResource();

    protected override void ReadMore(InputPlayer input)
    {
        if (input.Down(ActionIds.ToHotbar)) _window.PutHotbar();
        if (input.Down(ActionIds.ChangeSide)) _window.SlotExchange();
        if (input.Down(ActionIds.Back)) _window.Button_Close();
    }
}
