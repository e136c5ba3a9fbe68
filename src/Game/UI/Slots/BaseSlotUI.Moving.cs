namespace Quorin;

public partial class BaseSlotUI
{
    static DatabaseItem Items => DatabaseItem.Instance;

    /// <summary>Puts this cell's item onto another cell: different kinds change places, equal ones come together.</summary>
    public void SwapSlot(BaseSlotUI targetSlot)
    {
        var (from, to) = (slotModel, targetSlot.slotModel);
        if (from == to || lockedDrag || targetSlot.lockedDrag) return;

        var kind = from.GetItemType();
        var stack = Items.GetMaxStack(kind);
        var sum = from.Quantity + to.Quantity;
        if (!to.IsItemType(kind)) Exchange(from, to);
        else if (sum <= stack)
        {
            to.Put(kind, sum, to.propCond[0], stack, from.data[0]);
            from.Clear();
        }
        else if (from.propCond[0] != 0)
        {
            (from.propCond[0], to.propCond[0]) = (to.propCond[0], from.propCond[0]);
            (from.data[0], to.data[0]) = (to.data[0], from.data[0]);
        }
        else (to.quantity[0], from.quantity[0]) = (stack, sum - stack);
        targetSlot.UpdateView();
        UpdateView();
    }

    /// <summary>Moves half of the stack onto a free cell or onto its own kind; a single item moves whole.</summary>
    public void MoveHalf(BaseSlotUI targetSlot)
    {
        var (from, to) = (slotModel, targetSlot.slotModel);
        var kind = from.GetItemType();
        if (from == to || lockedDrag || !(to.IsEmpty() || to.HasRoomFor(kind))) return;

        var stack = Items.GetMaxStack(kind);
        var there = to.IsEmpty() ? 0 : to.Quantity;
        var moved = Math.Min((from.Quantity + 1) / 2, stack - there);
        if (moved < 1) return;

        to.Put(kind, there + moved, from.propCond[0], stack, from.data[0]);
        from.quantity[0] -= moved;
        if (from.Quantity < 1) from.Clear();
        targetSlot.UpdateView();
        UpdateView();
    }

    /// <summary>The right button puts half of a stack into the next free cell; with Shift, one click does what two do.</summary>
    public void OnPointerClick(PointerEvent pointer)
    {
        if (lockedDrag || IsEmpty()) return;

        if (pointer.Button == PointerButton.Right) Split();
        else if (pointer.Button == PointerButton.Left && (Input.Held(Key.LeftShift) || Input.Held(Key.RightShift))) toggle.OnDoubleClick();
    }

    void Split()
    {
        if (slotModel.Quantity < 2) return;

        var neighbours = Object.Parent!.Children.Select(static child => child.Get<BaseSlotUI>()).OfType<BaseSlotUI>();
        if (neighbours.FirstOrDefault(static cell => cell.IsEmpty() && !cell.lockedDrag) is not { } free) return;

        ItemSounds.Move();
        MoveHalf(free);
        SaveIfInChest();
    }

    /// <summary>Throws the item into the world.</summary>
    public void DropItem() => Discard(static slot => EntitiesManager.Instance.DropItemGround(slot));

    /// <summary>Destroys the item for good.</summary>
    public void DeleteItem()
    {
        if (IsEmpty() || lockedDrag) return;

        Discard(static _ => { });
        AdManager.Instance.OrNull()?.ShowInterstetialAd(AdsRemoteType.DestroyInventoryItem);
    }

    internal static Chest? OpenedChest => Player.Instance.OrNull()?.Interactions.OpenedChest.OrNull();

    internal void SaveIfInChest()
    {
        if (Object.Tag == DragTags.ChestSlot) OpenedChest?.SaveData();
    }

    void Discard(Action<SlotModel_t> whereTo)
    {
        if (IsEmpty() || lockedDrag) return;

        ItemSounds.Destroy();
        var kind = slotModel.GetItemType();
        if (kind is ItemType.HammerDurable or ItemType.HookWithRopeDurable) SmartOfferItemsController.Instance.OrNull()?.OnDropItem(kind);
        whereTo(slotModel.GetSlotModelAt(0)!);
        slotModel.Clear();
        UpdateView();
        SaveIfInChest();
    }

    static void Exchange(SlotModel a, SlotModel b)
    {
        var (first, second) = (a.GetSlotModelAt(0)!, b.GetSlotModelAt(0)!);
        Put(a, second);
        Put(b, first);

        static void Put(SlotModel cell, SlotModel_t item)
        {
            var kind = (ItemType)item.propID;
            if (kind == ItemType.None) cell.Clear();
            else cell.Put(kind, item.quantity, item.propCond, Items.GetMaxStack(kind), item.data);
        }
    }
}
