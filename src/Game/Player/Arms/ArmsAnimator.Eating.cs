namespace Quorin;

public sealed partial class ArmsAnimator
{
    static readonly Dictionary<ItemType, ParameterId> eatTriggers = new()
    {
        [ItemType.CookedFish] = PlayerAnimConstant.EatFish,
        [ItemType.CookedShark] = PlayerAnimConstant.EatShark,
        [ItemType.CupFull] = PlayerAnimConstant.EatCupFull,
        [ItemType.WaterBottle] = PlayerAnimConstant.EatWaterBottle,
        [ItemType.Coconut_Open] = PlayerAnimConstant.EatCoconutOpen,
        [ItemType.Carrot] = PlayerAnimConstant.EatCarrot,
        [ItemType.Cabbage] = PlayerAnimConstant.EatCabbage,
        [ItemType.CookedPotato] = PlayerAnimConstant.EatPotato,
        [ItemType.CannedFood] = PlayerAnimConstant.EatCannedFood,
        [ItemType.Bandage] = PlayerAnimConstant.HealBandage,
        [ItemType.CoockedCabanMeat] = PlayerAnimConstant.EatAnimalMeat,
        [ItemType.CoockedDeerMeat] = PlayerAnimConstant.EatAnimalMeat,
        [ItemType.Bread] = PlayerAnimConstant.EatBread,
    };

    public void EatAnim(ItemType itemType)
    {
        AnimItemType = (int)itemType;
        if (eatTriggers.TryGetValue(itemType, out var trigger)) SetEverywhere(trigger, true);
    }
}
