namespace Quorin.Interaction;

public sealed class WaterCollectorInteractionObject : StationInteractionObject
{
    public WaterCollector waterCollector = null!;

    public override void Interact(Player instigator, bool forceAction)
    {
        if (!waterCollector.CanTakeWater()) Refuse(instigator);
        else if (!HoldsCup(instigator)) Refuse(instigator, [ItemType.Cup]);
        else if (Offer(instigator, forceAction))
        {
            waterCollector.TakeWater();
            TurnHeld(instigator, ItemType.Cup, ItemType.CupFull);
            Reach(instigator, Picked);
        }
    }
}
