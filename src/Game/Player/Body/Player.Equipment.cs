namespace Quorin;

public sealed partial class Player
{
    ItemType HeldItem => Inventory.activeSlot.slotModel?.GetItemType() ?? ItemType.None;

    /// <summary>Every tool away, every meal out of the hands.</summary>
    public void ResetPlayer()
    {
        foreach (var weapon in Weapons) weapon.OnDeactivate();
        HideMeals();
    }

    /// <summary>One player enters world after world. What he did, held or suffered in the last stays there.</summary>
    public void LeaveOldWorld()
    {
        BuffController.RemoveBuffAll();
        if (Get<PlayerFlyMode>() is { active: true } wings) wings.ToggleFlyMode();
        ResetPlayer();
    }

    void TakeToolsOver()
    {
        foreach (var weapon in Weapons) weapon.PlayerOwner = this;
        foreach (var meal in Meals) meal.PlayerOwner = this;
    }

    /// <summary>What the hands hold follows from what the body does.</summary>
    void Equip(PlayerState state)
    {
        switch (state)
        {
            case PlayerState.Stay:
                TakeOut(HeldItem);
                break;
            case PlayerState.Sit or PlayerState.Sleep or PlayerState.Swimming:
                PutAway(HeldItem, isSitting: state == PlayerState.Sit);
                break;
            case PlayerState.Fly:
                armsAnimator.SetSwimmingAnim(false);
                armsAnimator.ResetMovementAnim();
                armsAnimator.UpdateJumpAnim(false);
                break;
        }
    }

    void TakeOut(ItemType item)
    {
        if (HeldThing.Of(item) is not { } thing) return;

        if (item == ItemType.HookWithRope) hook.OnActivate(isStrong: false);
        else if (item == ItemType.HookWithRopeDurable) hook.OnActivate(isStrong: true);
        else armsAnimator.AnimItemType = (int)item;

        if (BaseUIManager.Instance is { } ui) thing.ShowButton(ui);
        if (item is ItemType.Hammer or ItemType.HammerDurable) Interactions.BuildUIOff();
    }

    void PutAway(ItemType item, bool isSitting)
    {
        if (HeldThing.Of(item) is not { } thing) return;

        armsAnimator.AnimItemType = (int)ItemType.None;
        if (!isSitting) Tween.Kill(this, Interactions.BucketInteract);
        foreach (var tool in thing.Tools(this)) tool.OnDeactivate();
        if (item is ItemType.Bucket or ItemType.BucketFull) bucket.DeactiveObject();

        if (BaseUIManager.Instance is { } ui && thing.Button?.Invoke(ui) is { } button) button.Active = false;
        if (item is ItemType.Hammer or ItemType.HammerDurable) Interactions.BuildUIOff();
    }

    void OnPause(bool opened)
    {
        if (!IsLocal || !opened) return;

        GetUp();
        ResetPlayer();
    }

    /// <summary>Ends whatever the whole body takes part in, at once.</summary>
    internal void GetUp()
    {
        Tween.Kill(this, Interactions.BucketInteract);
        if (CurrentState == PlayerState.Sit) Interactions.StandUp();
        if (CurrentState == PlayerState.Sleep) Interactions.WakeUpImmediately();
        foreach (var id in Interactions.RestingTweens) Tween.Kill(this, id);
    }

    void HideMeals()
    {
        // These two are left in the hand.
        foreach (var meal in Meals)
            if (meal != Cabbage && meal != animalMeat) meal.Object.Active = false;
        bucket.DeactiveObject();
    }

    /// <summary>A hook or cork out in the world goes with its player.</summary>
    void LeaveNothingBehind()
    {
        if (hook.IsAlive() && (hook.Object.Parent is null || hook.Object.Parent != hook.hand)) Destroy(hook.Object);
        foreach (var rod in FishingRods)
            if (rod.OrNull()?.corkScript.OrNull() is { } cork && (cork.Object.Parent is null || cork.isFreeFromRod)) cork.RPC_ResetImmidiatly();
    }
}
