using Item = Quorin.ItemType;

namespace Quorin;

public partial class DatabaseItem
{
    public static readonly ItemType[] draftItems = [.. Enum.GetValues<ItemType>().Where(IsDraftItem)];

    public static readonly ItemType[] routeListPage =
    [
        Item.IslandScannerRoutePageBig, Item.IslandScannerRoutePageMedium, Item.IslandScannerRoutePageSmall,
        Item.IslandScannerRoutePageChristmas,
    ];

    public static readonly ItemType[] TOOLS_ID =
    [
        Item.HookWithRope, Item.Hammer, Item.Axe, Item.FishingRod, Item.BucketFull, Item.Bucket, Item.Cup, Item.MetalFishingRod,
        Item.SignalPistol, Item.CupFull, Item.HammerDurable, Item.Flashlight, Item.Brush, Item.HookWithRopeDurable,
        .. WeaponTable.All.Where(static weapon => weapon.Stack == 1).Select(static weapon => weapon.Item),
    ];

    /// <summary>What a long press in the bag eats, drinks or applies.</summary>
    public static readonly ItemType[] usedType =
    [
        Item.Bandage, Item.Coconut_Open, Item.CookedFish, Item.CookedShark, Item.CookedFishSmall_2, Item.CookedFishSmall_3,
        Item.CookedFishBig_1, Item.Cabbage, Item.Carrot, Item.CookedPotato, Item.CannedFood, Item.CupFull, Item.WaterBottle,
        Item.CookedPoisonFish, Item.CookedBeautifulFish, Item.CoockedCabanMeat, Item.CoockedDeerMeat, Item.Pumpkin,
    ];

    /// <summary>What a long press in the bag places.</summary>
    public static readonly ItemType[] isBuildingType = [Item.ChristmasTree];

    public ItemType[] cookingFoods = [.. Cooking.Select(dish => dish.Cooked)];
    public ItemType[] rawFoods = [.. Cooking.Select(dish => dish.Raw)];

    public ItemType[] rawFishes =
    [
        Item.RawFish, Item.RawShark, Item.RawFishBig_1, Item.RawFishSmall_2, Item.RawFishSmall_3, Item.RawPoisonFish,
        Item.RawBeautifulFish,
    ];

    public ItemType[] checkWaterFoodLevel = [Item.Coconut_Open];

    public ItemType[] checkFoodLevel =
    [
        Item.CookedFish, Item.CookedShark, Item.CookedFishSmall_2, Item.CookedFishSmall_3, Item.CookedFishBig_1, Item.Cabbage,
        Item.Carrot, Item.CookedPotato, Item.CannedFood, Item.CookedBeautifulFish, Item.CookedPoisonFish, Item.CoockedCabanMeat,
        Item.CoockedDeerMeat, Item.Pumpkin, Item.Bread,
    ];

    public ItemType[] checkHealItem = [Item.Bandage];
    public ItemType[] checkWaterLevel = [Item.CupFull, Item.WaterBottle];

    public static bool IsDraftItem(ItemType itemType) => itemType is >= Item.DraftIslandScanner and <= Item.DraftRoofTriangle;

    public bool IsTool(ItemType itemType) => TOOLS_ID.InArray(itemType);
    public bool IsTool(int itemType) => IsTool((ItemType)itemType);
    public bool IsHealItem(ItemType itemType) => checkHealItem.InArray(itemType);
    public bool IsCookedFoodType(ItemType itemType) => cookingFoods.InArray(itemType);
    public bool IsRawFoodType(ItemType itemType) => rawFoods.InArray(itemType);
}
