namespace Quorin.Interaction;

public sealed class FishNetInteractionObject : StationInteractionObject
{
    public FishNet FishNet = null!;

    protected override string TakeSound => Click;

    public override void Interact(Player instigator, bool forceAction)
    {
        if (FishNet.gotchaItem == ItemType.None) Refuse(instigator);
        else TakeOut(instigator, forceAction, FishNet.gotchaItem, FishNet.TakeCatchItem);
    }
}
