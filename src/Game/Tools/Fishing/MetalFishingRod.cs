namespace Quorin.Weapons;

/// <summary>The better rod. It has a reel that clicks.</summary>
public class MetalFishingRod : FishingRod
{
    public override void PlayReelLoopSound() => Play("event:/Character/Items/pl_fishingrod_reel_loop");
    public override void StopReelLoopSound() => Stop("event:/Character/Items/pl_fishingrod_reel_loop");
}
