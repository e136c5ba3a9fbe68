namespace Quorin;

public sealed class TrasherInventoryWindowGamepadSupport : CellsGamepadSupport<TrasherInventoryWindow>
{
    /// <summary>Sells, wherever the selection is.</summary>
    protected override void LongPress() => Window.Button_ExchangeResource();
}
