namespace Quorin;

public partial class PlayerInventory
{
    public void LoadMainInventory(ref List<BSIPlayerSlots>? rows) => Load(ref rows, inventoryCells);
    public void LoadAdditionalInventory(ref List<BSIPlayerSlots>? rows) => Load(ref rows, additionalInventory);

    static void Load(ref List<BSIPlayerSlots>? rows, SlotModel[] cells)
    {
        rows ??= [];
        rows.Resize(cells.Length);
        foreach (var (cell, row) in cells.Zip(rows)) cell.SetSlotModelAt(0, row.propId, row.propCond, row.propStack, row.propQuant, row.data);
    }
}
