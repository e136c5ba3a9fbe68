using static Quorin.ItemType;

namespace Quorin;

public partial class DatabaseItem
{
    static readonly (ItemType Raw, ItemType Cooked, float Seconds)[] Cooking =
    [
        (RawFish, CookedFish, 60),
        (RawShark, CookedShark, 120),
        (RawFishSmall_2, CookedFishSmall_2, 60),
        (RawFishSmall_3, CookedFishSmall_3, 60),
        (RawFishBig_1, CookedFishBig_1, 60),
        (RawPotato, CookedPotato, 60),
        (RawPoisonFish, CookedPoisonFish, 60),
        (RawBeautifulFish, CookedBeautifulFish, 60),
        (RawCabanMeat, CoockedCabanMeat, 120),
        (RawDeerMeat, CoockedDeerMeat, 120),
        (Dough, ItemType.Bread, 60),
    ];

    public static ItemType GetCockedType(ItemType rawFoodType) => Array.Find(Cooking, dish => dish.Raw == rawFoodType).Cooked;
    public static ItemType GetRawFoodType(ItemType cockedType) => Array.Find(Cooking, dish => dish.Cooked == cockedType).Raw;
    public static float GetTimeCock(ItemType itemType) => Array.Find(Cooking, dish => dish.Raw == itemType).Seconds;
}
