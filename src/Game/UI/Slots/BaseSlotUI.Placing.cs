namespace Quorin;

public partial class BaseSlotUI
{
    /// <summary>Moves the item into other cells, onto its own kind first.</summary>
    /// <returns>How many stay.</returns>
    public int TryPlaceInto<T>(List<T> targetSlots) where T : BaseSlotUI
    {
        if (lockedDrag) return slotModel.Quantity;

        var kind = slotModel.GetItemType();
        var isTool = DatabaseItem.Instance.IsTool(kind);

        if (!isTool) MoveInto(targetSlots.Where(target => target.slotModel.HasRoomFor(kind)), slotModel.propCond[0]);
        MoveInto(targetSlots.Where(target => target.IsEmpty()), isTool ? slotModel.propCond[0] : 0);

        var left = slotModel.Quantity;
        if (left < 1) slotModel.Clear();
        UpdateView();
        return left;
    }

    void MoveInto(IEnumerable<BaseSlotUI> targets, int condition)
    {
        foreach (var target in targets)
        {
            if (slotModel.Quantity < 1) return;

            var cell = target.slotModel;
            var moved = Math.Min(slotModel.Quantity, cell.IsEmpty() ? slotModel.maxStack[0] : cell.Room);
            cell.Put(slotModel.GetItemType(), cell.Quantity + moved, condition, slotModel.maxStack[0], slotModel.data[0]);
            slotModel.quantity[0] -= moved;
            target.UpdateView();
        }
    }
}
