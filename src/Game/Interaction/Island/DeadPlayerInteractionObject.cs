namespace Quorin.Interaction;

/// <summary>The body of a player. Arrows and bolts that stick in it can be taken back.</summary>
public sealed class DeadPlayerInteractionObject : InteractionObject
{
    public BowArrowContainer BowArrowContainer = null!;

    public bool HasLoot() => BowArrowContainer.HasLoot();

    public override void Interact(Player instigator, bool forceAction)
    {
        if (instigator.IsLocal) BaseUIManager.Instance.buttonInteract.Active = HasLoot();
        if (!forceAction && !InputController.Instance.InteractionPressed()) return;

        PlayFor(instigator, "event:/UI/ui_object_interact");
        BeginAction(instigator);
        instigator.armsAnimator.canTake = false;
        if (OnPickup(instigator))
        {
            instigator.Stats.AddExp(AddExpType.PickupItem, 1);
            PlayFor(instigator, "event:/Character/Items/env_pick_item");
        }
    }

    /// <summary>False when something had to stay.</summary>
    public bool OnPickup(Player instigator)
    {
        foreach (var (kind, count) in BowArrowContainer.bowArrowData.Where(static arrows => arrows.Value > 0).ToArray())
        {
            if (!instigator.Inventory.HasFreeSpace(kind, count))
            {
                if (instigator.IsLocal) TopMessagingInfoController.Instance?.ShowMessage_NotEnoughSpace();
                return false;
            }
            instigator.Inventory.AddItem(kind, count, hotBarInclude: false);
            BowArrowContainer.bowArrowData.Remove(kind);
        }
        BowArrowContainer.Clear();
        return true;
    }
}
