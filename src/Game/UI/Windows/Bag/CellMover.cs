namespace Quorin;

/// <summary>Moves an item in two steps: picked up with one press, put down with the next.</summary>
sealed class CellMover
{
    BaseSlotUI? moved;

    public void TryMoveItem(BaseSlotUI? selected)
    {
        if (selected is null) return;

        if (!moved.IsAlive())
        {
            if (selected.IsEmpty() || selected.lockedDrag) return;

            moved = selected;
            moved.Dragged = true;
            return;
        }
        if (moved != selected && !selected.lockedDrag)
        {
            moved.SwapSlot(selected);
            BaseSlotUI.OpenedChest?.SaveData();
        }
        PutBack();
    }

    public void PutBack()
    {
        if (moved.IsAlive()) moved.Dragged = false;
        moved = null;
    }
}
