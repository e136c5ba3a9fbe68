namespace Quorin;

public partial class PlayerInventory
{
    /// <summary>How many items would not fit. Cells of the copy that would take some are marked as full, so that several calls add up.</summary>
    public static int GetCountLeft(ItemType itemType, int forCount, SlotModel_t[] copy)
    {
        var stack = DatabaseItem.Instance.GetMaxStack(itemType);
        foreach (var row in copy)
        {
            if (forCount < 1) break;

            if (row.propID == (int)ItemType.None) (row.propID, row.quantity, row.maxStack) = ((int)itemType, 0, stack);
            else if (row.propID != (int)itemType || row.quantity >= row.maxStack) continue;

            forCount -= stack - row.quantity;
            row.quantity = stack;
        }
        return Math.Max(forCount, 0);
    }

    public int GetCountLeft(ItemType itemType, int forCount) => GetCountLeft(itemType, forCount, AllPlayerInventoryModel);
    public bool HasFreeSpace(ItemType itemType, int forCount) => HasFreeSpace(itemType, forCount, AllPlayerInventoryModel);
    public bool HasFreeSpace(ItemType itemType, int forCount, SlotModel_t[] copy) => GetCountLeft(itemType, forCount, copy) < 1;

    /// <summary>Whether all of it fits together.</summary>
    public bool HasFreeSpace(IEnumerable<(ItemType Item, int Count)> pack)
    {
        var copy = AllPlayerInventoryModel;
        return pack.All(entry => HasFreeSpace(entry.Item, entry.Count, copy));
    }
}
