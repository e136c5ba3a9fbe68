namespace Quorin;

// What other players say of their things. The table of items decides what there is, and how much of it lies in one place.
public partial class SlotModel
{
    /// <summary>Longer than anything that an item remembers.</summary>
    const int LongestText = 1000;

    public static SlotModel_t Hearsay(int propID, int propCond, int quantity, string? data)
    {
        if (quantity < 1 || Catalogue.GetBaseItem((ItemType)propID) is not { } item) return new() { data = "" };

        return new()
        {
            propID = propID, propCond = propCond, maxStack = item.maxStack, quantity = Math.Min(quantity, item.maxStack),
            data = data?.Length > LongestText ? "" : data,
        };
    }

    public void Hear(int index, int propID, int propCond, int quantity, string? data) => SetSlotModelAt(index, Hearsay(propID, propCond, quantity, data));
}
