namespace Quorin.Interaction;

/// <summary>The board that says what the trader wants.</summary>
public sealed class AdsBoardInteractionObject : InteractionObject
{
    TraderOnRaft TraderOnRaft => field ??= Object.InParents<TraderOnRaft>()!;

    public override void Interact(Player instigator, bool forceAction)
    {
        if (instigator.IsLocal) BaseUIManager.Instance.AdsBoardWindow.Show(TraderOnRaft.currentMentionData);
    }
}
