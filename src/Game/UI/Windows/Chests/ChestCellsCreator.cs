namespace Quorin;

/// <summary>Builds the cells of a chest.</summary>
public sealed class ChestCellsCreator : Component
{
    public const int Columns = 5;

    public Element container = null!;
    public ToggleGroup ToggleGroup = null!;

    public void CreateSlots(Chest chest, out List<BaseSlotUI> cells, Action<BaseSlotUI>? doubleClickAction)
    {
        container.Object.Clear(immediate: true);
        cells = [.. chest.slots.Select(model => MakeCell(model, doubleClickAction))];
    }

    BaseSlotUI MakeCell(SlotModel model, Action<BaseSlotUI>? doubleClickAction)
    {
        var cell = container.Slot(new ChestSlotUI { slotModel = model }, DragTags.ChestSlot);
        cell.toggle.Group = ToggleGroup;
        cell.toggle.Mark = cell.selectablePart;
        cell.toggle.onDoubleClick = () => doubleClickAction?.Invoke(cell);
        cell.UpdateView();
        return cell;
    }
}
