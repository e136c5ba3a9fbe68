namespace Quorin.Weapons;

/// <summary>One kind that may bite, and how it looks on the line and in the hand.</summary>
/// <param name="pValueTaken">Its weight among all.</param>
public sealed record FishData(ItemType fishType, SceneObject? fishInCork, SceneObject? fishInHand, int pValueTaken, DifficultyFishingConfig difficultyConfig)
{
    public void DeactiveAll()
    {
        fishInCork?.Active = false;
        fishInHand?.Active = false;
    }
}
