namespace Quorin.Interaction;

/// <summary>Something that one press works.</summary>
public sealed class PressInteractionObject : InteractionObject
{
    /// <summary>What it does, on every machine.</summary>
    public Action work = null!;

    /// <summary>Nothing is offered while it says no.</summary>
    public Func<bool>? isReady;

    /// <summary>The text that tells the player why a press changes nothing now.</summary>
    public Func<string?>? excuse;

    /// <summary>Heard by the player who presses.</summary>
    public string? sound;

    /// <summary>The hand takes hold instead of pushing.</summary>
    public bool isGrasped;

    public override bool CanInteract(float distanceHit, Player player) => !YieldsTo(player) && base.CanInteract(distanceHit, player);

    public override void Interact(Player instigator, bool forceAction)
    {
        if (IsEating(instigator) || isReady?.Invoke() == false)
        {
            Refuse(instigator);
            return;
        }
        if (!Offer(instigator, forceAction)) return;

        if (isGrasped) instigator.armsAnimator.TakeAnimation(() => Work(instigator), null);
        else instigator.armsAnimator.PlaceAnimation(() => Work(instigator), null);
    }

    void Work(Player instigator)
    {
        BeginAction(instigator);
        if (sound is not null) PlayFor(instigator, sound);
        if (instigator.IsLocal && excuse?.Invoke() is { } key) BaseUIManager.Instance.EnvironmentTextController.Advise(key);
        work();
    }
}
