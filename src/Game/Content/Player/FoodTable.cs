using Item = Quorin.ItemType;

namespace Quorin;

/// <summary>What every meal, drink and bandage does to the vitals, in shares of a full bar.</summary>
public static class FoodTable
{
    public static Saturability[] All { get; } =
    [
        new(Item.CookedFish, Food: 0.20f), new(Item.CookedFishSmall_2, Food: 0.12f), new(Item.CookedFishSmall_3, Food: 0.15f),
        new(Item.CookedFishBig_1, Food: 0.35f), new(Item.CookedBeautifulFish, Food: 0.30f), new(Item.CookedPoisonFish, Food: 0.10f),
        new(Item.CookedShark, Food: 0.45f), new(Item.CoockedCabanMeat, Food: 0.45f), new(Item.CoockedDeerMeat, Food: 0.40f),
        new(Item.CookedPotato, Food: 0.18f), new(Item.Carrot, Water: 0.05f, Food: 0.10f), new(Item.Cabbage, Water: 0.05f, Food: 0.12f),
        new(Item.Pumpkin, Water: 0.10f, Food: 0.30f), new(Item.Bread, Food: 0.40f), new(Item.CannedFood, Food: 0.30f),
        new(Item.Coconut_Open, Water: 0.25f, Food: 0.10f), new(Item.CupFull, Water: 0.30f), new(Item.WaterBottle, Water: 0.35f),
        new(Item.Bandage, Health: 0.30f),
    ];
}
