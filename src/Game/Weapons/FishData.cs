namespace Quorin.Weapons;

/// <summary>How a kind of fish looks on the float and in the hand.</summary>
public sealed record FishData(ItemType fishType, SceneObject? fishInCork, SceneObject? fishInHand);
