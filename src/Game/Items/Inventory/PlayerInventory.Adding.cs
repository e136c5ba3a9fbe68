namespace Quorin;

// Every way of adding returns how many found no room.
public partial class PlayerInventory
{
    public int AddItem(ItemType itemType, int quantity, bool hotBarInclude, string? data = "") =>
        AddItem(itemType, quantity, DatabaseItem.Instance.GetNewCondition(itemType), hotBarInclude, data);

    public int AddItem(ItemType itemType, int quantity, int condition, bool hotBarInclude, string? data = "") =>
        AddItem(itemType, quantity, condition, hotBarInclude, DatabaseItem.Instance.IsTool(itemType), data);

    public int AddItem(ItemType itemType, int quantity, int condition, bool hotBarInclude, bool isTool, string? data)
    {
        var stack = DatabaseItem.Instance.GetMaxStack(itemType);
        if (RoomRules.Current.IsFight) return AddInMatch(itemType, quantity, isTool, stack, data);

        if (itemType == ItemType.SignalPistol) StatsManager.Instance.OrNull()?.AddStat(StatisticsId.SignalPistolEarned, 1);
        var left = quantity;
        if (!isTool) left = TopUp(itemType, left, condition, stack, data);
        else if (hotBarInclude) left = TakeInHand(itemType, left, condition, stack, data);

        var newCondition = isTool ? condition : 0;
        if (hotBarInclude) left = FillEmpty(hotBar, itemType, left, newCondition, stack, data);
        return FillEmpty(AllInventoryCells, itemType, left, newCondition, stack, data);
    }

    /// <summary>A gift that never gets lost: what does not fit lies at the player's feet.</summary>
    public void GiveItemPlayer(ItemType itemType, int count)
    {
        var left = Receive(itemType, count, DatabaseItem.Instance.GetNewCondition(itemType), hotBarInclude: true);
        if (left > 0) Drop(itemType, left);
    }

    /// <summary>Adds it, and tells the player what came in and whether the bag is full.</summary>
    public int Receive(ItemType itemType, int count, int condition, bool hotBarInclude, string? data = "")
    {
        var left = AddItem(itemType, count, condition, hotBarInclude, data);
        if (left < count) TellAdded(itemType, count - left);
        if (left > 0) TellFull();
        return left;
    }

    public void AddItemAtSlot(int index, ItemType itemType, int quantity, bool atHotbar)
    {
        var catalogue = DatabaseItem.Instance;
        AddItemAtSlot(index, itemType, quantity, catalogue.GetNewCondition(itemType), catalogue.GetMaxStack(itemType), atHotbar);
    }

    /// <summary>Whatever the cell holds turns into the item; the quantity adds up.</summary>
    public void AddItemAtSlot(int index, ItemType itemType, int quantity, int condition, int maxStack, bool atHotbar)
    {
        var cells = atHotbar ? hotBar : OnlyInventoryCells;
        var cell = cells[Math.Clamp(index, 0, cells.Length - 1)];
        cell.Put(itemType, cell.Quantity + quantity, condition, maxStack, cell.data[0]);
    }

    static BottomPanelWindow? Hotbar => BaseUIManager.Instance.OrNull()?.BottomPanelWindow;

    int TopUp(ItemType itemType, int left, int condition, int stack, string? data)
    {
        foreach (var cell in AllInventoryCells)
        {
            if (left < 1) break;
            if (!cell.HasRoomFor(itemType)) continue;

            var added = Math.Min(left, cell.Room);
            cell.Put(itemType, cell.Quantity + added, condition, stack, data);
            left -= added;
        }
        return left;
    }

    int TakeInHand(ItemType itemType, int left, int condition, int stack, string? data)
    {
        if (left < 1 || activeSlot.OrNull()?.slotModel is not { } hand || !hand.IsEmpty()) return left;

        hand.Put(itemType, 1, condition, stack, data);
        return left - 1;
    }

    static int FillEmpty(SlotModel[] cells, ItemType itemType, int left, int condition, int stack, string? data)
    {
        foreach (var cell in cells)
        {
            if (left < 1) break;
            if (!cell.IsEmpty()) continue;

            var added = Math.Min(left, stack);
            cell.Put(itemType, added, condition, stack, data);
            left -= added;
        }
        return left;
    }

    internal static void TellAdded(ItemType itemType, int count) =>
        TopMessagingInfoController.Instance.OrNull()?.ShowMessage_AddItem(ItemTable.Get(itemType), count);

    internal static void TellFull() => TopMessagingInfoController.Instance.OrNull()?.ShowMessage_InventoryFull();

    static void Drop(ItemType itemType, int count, Vector3? position = null)
    {
        var catalogue = DatabaseItem.Instance;
        var slot = new SlotModel_t
        {
            propID = (int)itemType,
            propCond = catalogue.GetNewCondition(itemType),
            maxStack = catalogue.GetMaxStack(itemType),
            quantity = count,
            data = "",
        };
        if (position is { } place) EntitiesManager.Instance.DropItemGround(slot, place);
        else EntitiesManager.Instance.DropItemGround(slot);
    }
}
