namespace Quorin.Interaction;

/// <summary>Whoever looks at a clock reads the time.</summary>
public sealed class ClockInteractionObject : InteractionObject
{
    public override void Interact(Player instigator, bool forceAction)
    {
        Refuse(instigator);
        if (instigator.IsLocal) BaseUIManager.Instance.EnvironmentTextController.ShowTime();
    }
}
