namespace Quorin.Weapons;

/// <summary>The hook on its rope.</summary>
public partial class Hook : PlayerBaseWeapon
{
    /// <summary>The hand the hook rests in; a hook with another parent is out in the world.</summary>
    public SceneObject? hand;

    public bool inHand = true;
    public bool death;

    /// <summary>Back in the hand, at rest.</summary>
    public void ResetHook() => (inHand, death) = (true, false);

    public void PickupHook(bool damagedHook) => inHand = true;

    public virtual void OnActivate(bool isStrong)
    {
        var item = (int)(isStrong ? ItemType.HookWithRopeDurable : ItemType.HookWithRope);
        if (PlayerOwner.armsAnimator.AnimItemType != item) PlayerOwner.armsAnimator.AnimItemType = item;
        OnActivate();
    }

    public void SetHandL() { }
    public void SetHandR() { }
    public void OnChangeSexPlayer(SexPlayerType type) { }
}
