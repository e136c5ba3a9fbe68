using Item = Quorin.ItemType;

namespace Quorin;

/// <summary>The pictures of the tutorial's hints, in the order in which its stages number them.</summary>
static class TutorialHints
{
    public static readonly ItemType[] Pictures =
    [
        Item.Floor, Item.HookWithRope, Item.Rope, Item.Hammer, Item.Planks, Item.Rope, Item.Hammer, Item.Hammer, Item.Hammer, Item.Floor, Item.Floor, Item.Scrap, Item.Watermaker, Item.Cup, Item.Bucket, Item.Cup, Item.Watermaker,
        Item.BucketFull, Item.CupFull, Item.Fireplace, Item.FishingRod, Item.FishingRod, Item.RawFish, Item.CookedFish, Item.SharkHead, Item.SharkHead, Item.Spear,
    ];
}
