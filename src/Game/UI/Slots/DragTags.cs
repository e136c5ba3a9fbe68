namespace Quorin;

/// <summary>Tags of everything an item can be dragged onto.</summary>
public static class DragTags
{
    public const string Slot = "Slot", ChestSlot = "ChestSlot", TradeSlot = "ItemTrasherZone",
        DropZone = "UI/ItemDropZone", DestroyZone = "UI/ItemDestroyZone";

    public static bool IsCell(string tag) => tag is Slot or ChestSlot or TradeSlot;
    public static bool IsTarget(string tag) => IsCell(tag) || tag is DropZone or DestroyZone;
}
