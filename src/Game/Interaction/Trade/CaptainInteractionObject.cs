namespace Quorin.Interaction;

/// <summary>Begins the talk with the captain.</summary>
public sealed class CaptainInteractionObject : InteractionObject
{
    public const string Conversation = "Sailman Dialogue";

    public CaptainTradeRaftAI captain = null!;

    TraderOnRaft TraderOnRaft => field ??= Object.InParents<TraderOnRaft>()!;

    public override void Interact(Player instigator, bool forceAction)
    {
        if (!instigator.IsLocal || !Offer(instigator, forceAction, BaseUIManager.Instance.buttonTalk)) return;

        instigator.Interactions.doActionFrame = true;
        StartDialog(instigator);
    }

    public override void InteractOut() => BaseUIManager.Instance.buttonTalk.Active = false;

    public void StartDialog(Player instigator)
    {
        var dialogues = DialogManagerUtils.Instance;
        dialogues.WriteInstigator(instigator, TraderOnRaft, captain);
        DialogManagerUtils.SyncLuaVariables();
        Dialogues.Start(Conversation, instigator.Object, captain.Object);
        BaseUIManager.Instance.buttonTalk.Active = false;
    }
}
