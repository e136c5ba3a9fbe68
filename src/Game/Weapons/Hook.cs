namespace Quorin.Weapons;

/// <summary>The hook on its rope.</summary>
public partial class Hook : PlayerBaseWeapon
{
    /// <summary>The hand the hook rests in; a hook with another parent is out in the world.</summary>
    public SceneObject? hand;

    public bool inHand = true;
    public bool death;

    /// <summary>What it has caught.</summary>
    public WaterFloating? hookedItem;
    public HookConfiguration hookConfiguration = new();

    /// <summary>Back in the hand, at rest.</summary>
    public void ResetHook() => (inHand, death) = (true, false);

    public void PickupHook(bool damagedHook)
    {
        inHand = true;
        hookedItem = null;
    }

    /// <summary>Hangs on something that floats.</summary>
    public void SetParent(SceneObject parent) => Object.SetParent(parent);
    public void UnParent() => Object.SetParent(null);
    public void RPC_SetParentHand() => Object.SetParent(hand);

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
