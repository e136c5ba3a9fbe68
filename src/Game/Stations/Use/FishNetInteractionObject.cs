namespace Quorin.Interaction;

/// <summary>Whoever takes the catch tells the others himself that the net is empty.</summary>
public sealed class FishNetInteractionObject : StationInteractionObject
{
    public FishNet FishNet = null!;

    protected override string TakeSound => Click;

    public override void Interact(Player instigator, bool forceAction)
    {
        if (!instigator.IsLocal) return;

        var caught = FishNet.gotchaItem;
        if (caught == ItemType.None) Refuse(instigator);
        else if (Offer(instigator, forceAction) && HasRoom(instigator, caught, forceAction: false))
        {
            FishNet.TakeCatchItem();
            TakeOut(instigator, caught);
        }
    }
}
