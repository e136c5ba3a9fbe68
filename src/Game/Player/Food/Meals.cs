using static Quorin.ItemType;

namespace Quorin.UI;

public sealed class FishMeet() : BaseFoodHandItem(
    CookedFish, "Player/pl_eat", CookedFishSmall_2, CookedFishSmall_3, CookedFishBig_1, CookedPoisonFish, CookedBeautifulFish);
public sealed class SharkMeet() : BaseFoodHandItem(CookedShark, "Player/pl_eat");
public sealed class CupWater() : BaseFoodHandItem(CupFull, "Player/pl_drink");
public sealed class BottleWater() : BaseFoodHandItem(WaterBottle, "Player/pl_drink");
public sealed class CoconatOpen() : BaseFoodHandItem(Coconut_Open, "Player/pl_drink");
public sealed class Carrot() : BaseFoodHandItem(ItemType.Carrot, "Player/pl_eat");
public sealed class Cabbage() : BaseFoodHandItem(ItemType.Cabbage, "Player/pl_eat");
public sealed class CoockedPotato() : BaseFoodHandItem(CookedPotato, "Player/pl_eat");
public sealed class CannedFoodHand() : BaseFoodHandItem(CannedFood, "Player/pl_eat");
public sealed class Bandage() : BaseFoodHandItem(ItemType.Bandage, "Items/pl_bandage");
public sealed class AnimalMeat() : BaseFoodHandItem(CoockedCabanMeat, "Player/pl_eat", CoockedDeerMeat);
public sealed class Bread() : BaseFoodHandItem(ItemType.Bread, "Player/pl_eat");
