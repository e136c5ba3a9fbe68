using static Quorin.ItemType;

namespace Quorin;

/// <summary>What fire makes of raw food, and which station takes it.</summary>
public static class CookingTables
{
    internal static readonly (ItemType Raw, ItemType Cooked, float Seconds)[] Dishes =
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

    public static readonly FireplaceFood
        Fireplace = new(RawFish, RawFishSmall_2, RawFishSmall_3, RawFishBig_1, RawBeautifulFish, RawPoisonFish, RawShark, RawPotato),
        FurnaceBig = new([.. Fireplace.rawFood, RawCabanMeat, RawDeerMeat]),
        Baker = new(Dough);
}
