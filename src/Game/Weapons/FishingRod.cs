namespace Quorin.Weapons;

/// <summary>The fishing rod.</summary>
public partial class FishingRod : Component;
