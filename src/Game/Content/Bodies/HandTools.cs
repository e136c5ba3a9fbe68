namespace Quorin;

/// <summary>The tools a player can hold, each put away in his hand from the start.</summary>
static class HandTools
{
    public static void Add(Player player, SceneObject hand)
    {
        Tool<Hook>(ItemType.HookWithRope).hand = hand;
        Tool<Axe>(ItemType.Axe);
        Tool<Hammer>(ItemType.Hammer);
        player.spear = Tool<Spear>(ItemType.Spear);
        player.metalSpear = Tool<MetalSpear>(ItemType.MetalSpear);
        player.fishingRod = Tool<FishingRod>(ItemType.FishingRod);
        player.metalMetalFishingRod = Tool<MetalFishingRod>(ItemType.MetalFishingRod);
        Tool<SignalPistol>(ItemType.SignalPistol);
        Tool<Bow>(ItemType.Bow);
        Tool<Extinguisher>(ItemType.Extinguisher);
        Tool<Compas>(ItemType.Compas);
        Tool<Flashlight>(ItemType.Flashlight);
        player.bait = Tool<Bait>(ItemType.Bait);
        player.baitPoison = Tool<Bait>(ItemType.BaitPoison);
        HandBucket.Shape(Tool<Bucket>(ItemType.Bucket));
        Tool<Crossbow>(ItemType.Crossbow);
        Tool<Katana>(ItemType.Katana);
        Tool<Knukle>(ItemType.Knukle);
        Tool<Mace>(ItemType.Mace);
        Tool<ThrowingAxe>(ItemType.ThrowingAxe);
        Tool<Whip>(ItemType.Whip);
        Tool<Brush>(ItemType.Brush);

        T Tool<T>(ItemType item) where T : PlayerBaseWeapon, new() =>
            new SceneObject(item.ToString(), hand) { Layer = Layers.FirstPerson, Active = false }.Add(new T { itemType = item });
    }
}
