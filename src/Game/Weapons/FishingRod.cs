namespace Quorin.Weapons;

/// <summary>The fishing rod.</summary>
public partial class FishingRod : PlayerBaseWeapon
{
    public Cork? corkScript;
    public bool fishing;
    public ItemType currentFishTaken;
    public FishData[] FishDatas = [];

    public void ToggleMeshRenderer(bool visible) { }
    public void SetAnimationTakenFish(bool value) { }
}
