namespace Quorin.Interaction;

/// <summary>The chest into which a player puts what he wants to sell.</summary>
public sealed class TradeTrasherInteractionObject : InteractionObject
{
    TraderOnRaft TraderOnRaft => field ??= Object.InParents<TraderOnRaft>()!;

    public override void Interact(Player instigator, bool forceAction)
    {
        if (!instigator.IsLocal || !Offer(instigator, forceAction)) return;

        BeginAction(instigator);
        instigator.armsAnimator.PlaceAnimation(() =>
        {
            PlayFor(instigator, "event:/Character/Items/env_open_storage");
            instigator.Interactions.lastTraderInteraction = TraderOnRaft;
            GameManager.Instance.ChangeState(GameState.TradeTrasher);
        }, null);
    }
}
