namespace Quorin;

/// <summary>Builds the cells of the local player's bag.</summary>
public sealed class InventorySlotCreator : Component
{
    public Element container = null!;
    public ToggleGroup toggleGroup = null!;

    /// <summary>Beside a trader, cells also show what he thinks of their items.</summary>
    public Action<InventoryTradeSlotUI>? dressCell;

    public void CreateSlots(out List<BaseSlotUI> slots, Action<BaseSlotUI>? singleClickAction, Action<BaseSlotUI>? doubleClickAction)
    {
        container.Object.Clear(immediate: true);
        var bag = Player.Instance.Inventory;
        slots = [.. bag.OnlyInventoryCells.Select(model => MakeCell(model, singleClickAction, doubleClickAction))];
        if (bag.CanBuyMoreSlots()) container.Area("BuyCell").Object.Add(new BuyAdditionalSlot());
    }

    BaseSlotUI MakeCell(SlotModel model, Action<BaseSlotUI>? singleClickAction, Action<BaseSlotUI>? doubleClickAction)
    {
        var cell = container.Slot(dressCell is null ? new InventorySlotUI() : new InventoryTradeSlotUI());
        cell.slotModel = model;
        if (cell is InventoryTradeSlotUI traded) dressCell!(traded);
        cell.toggle.Group = toggleGroup;
        cell.toggle.onSingleClick = () => singleClickAction?.Invoke(cell);
        cell.toggle.onDoubleClick = () => doubleClickAction?.Invoke(cell);
        cell.toggle.Mark = cell.selectablePart;
        cell.UpdateView();
        return cell;
    }
}
