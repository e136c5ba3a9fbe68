namespace Quorin;

public partial class PlayerInventory
{
    public static PlayerInventory Local => Player.Instance.Inventory;

    static bool IsInfinityResources => GameManager.Instance.OrNull()?.IsInfinityResources ?? false;

    internal static void TellAdded(ItemType itemType, int count) =>
        TopMessagingInfoController.Instance.OrNull()?.ShowMessage_AddItem(ItemTable.Get(itemType), count);

    internal static void TellFull() => TopMessagingInfoController.Instance.OrNull()?.ShowMessage_InventoryFull();

    static void SaveLocalPlayer()
    {
        if (Player.HasInstance) SaveLoadManager.Instance.UpdatePlayerSaveData(Player.Instance.GetSaveData());
    }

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
