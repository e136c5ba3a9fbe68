namespace Quorin;

public partial class PlayerInventory
{
    public static PlayerInventory Local => Scene.Find<PlayerInventory>()!;

    static void SaveLocalPlayer() { }
    internal static void TellAdded(ItemType itemType, int count) { }
    internal static void TellFull() { }
    static void Drop(ItemType itemType, int count, Vector3? position = null) { }
    static void TellWeaponFound(ItemType itemType) { }
    static bool IsInfinityResources => SaveLoadManager.Instance.SavingData.gameConfig?.StartingResources == StartingResources.Infinity;
}
