namespace Quorin.UI;

public sealed class FishMeet : BaseFoodHandItem;
public sealed class SharkMeet : BaseFoodHandItem;
public sealed class CupWater : BaseFoodHandItem;
public sealed class BottleWater : BaseFoodHandItem;
public sealed class CoconatOpen : BaseFoodHandItem;
public sealed class Carrot : BaseFoodHandItem;
public sealed class Cabbage : BaseFoodHandItem;
public sealed class CoockedPotato : BaseFoodHandItem;
public sealed class CannedFoodHand : BaseFoodHandItem;
public sealed class Bandage : BaseFoodHandItem;
public sealed class AnimalMeat : BaseFoodHandItem;
public sealed class Bread : BaseFoodHandItem;
