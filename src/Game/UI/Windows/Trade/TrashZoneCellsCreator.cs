namespace Quorin;

/// <summary>Builds the cells for what is to be sold.</summary>
public sealed class TrashZoneCellsCreator : Component
{
    public const int Columns = 5;

    public Element containerForItems = null!;
    public int lengthCells = 20;

    public void CreateSlots(ToggleGroup toggleGroup, out List<TrasherSlotUI> trashSlots, Action<BaseSlotUI>? doubleClickAction)
    {
        containerForItems.Object.Clear(immediate: true);
        trashSlots = [.. Enumerable.Range(0, lengthCells).Select(_ => MakeCell(toggleGroup, doubleClickAction))];
    }

    TrasherSlotUI MakeCell(ToggleGroup group, Action<BaseSlotUI>? doubleClickAction)
    {
        var cell = containerForItems.Slot(new TrasherSlotUI(), DragTags.TradeSlot);
        (cell.positiveTradeItem, cell.negativeTradeItem) = TradeMood.AddMarks(cell.toggle.Element);
        cell.toggle.Group = group;
        cell.toggle.Mark = cell.selectablePart;
        cell.toggle.onSingleClick = ItemSounds.Select;
        cell.toggle.onDoubleClick = () => doubleClickAction?.Invoke(cell);
        cell.UpdateView();
        return cell;
    }
}
