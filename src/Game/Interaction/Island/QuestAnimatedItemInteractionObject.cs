namespace Quorin.Interaction;

/// <summary>Something that moves once when it is touched.</summary>
public sealed class QuestAnimatedItemInteractionObject : InteractionObject
{
    static readonly ParameterId Activate = "Activate";

    [Wired] public Animator animator = null!;

    public bool wasActivated { get; private set; }

    public override void Interact(Player instigator, bool forceAction)
    {
        if (wasActivated || !Offer(instigator, forceAction)) return;

        instigator.Interactions.doActionFrame = true;
        instigator.armsAnimator.PlaceAnimation(() =>
        {
            wasActivated = true;
            animator.Fire(Activate);
            if (instigator.IsLocal) BaseUIManager.Instance.buttonInteract.Active = false;
        }, null);
    }
}
