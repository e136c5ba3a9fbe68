using static Quorin.ItemType;

namespace Quorin;

/// <summary>Which raw food each station takes.</summary>
public static class CookingTables
{
    public static readonly FireplaceFood
        Fireplace = new(RawFish, RawFishSmall_2, RawFishSmall_3, RawFishBig_1, RawBeautifulFish, RawPoisonFish, RawShark, RawPotato),
        FurnaceBig = new(RawFish, RawFishSmall_2, RawFishSmall_3, RawFishBig_1, RawBeautifulFish, RawPoisonFish, RawShark, RawPotato, RawCabanMeat, RawDeerMeat),
        Baker = new(Dough);
}
