namespace Quorin.Interaction;

public sealed class MillInteractionObject : StationInteractionObject
{
    public MillBaseBuilding mill = null!;

    public override void Interact(Player instigator, bool forceAction)
    {
        if (mill.CanTakeProduct())
        {
            if (!Offer(instigator, forceAction) || !HasRoom(instigator, ItemType.Meal, forceAction)) return;

            mill.TakeProduct();
            TakeOut(instigator, ItemType.Meal);
        }
        else if (!mill.CanAddWheat()) Await(instigator, mill.SecondsLeft);
        else if (Held(instigator) != ItemType.Wheat) Refuse(instigator, [ItemType.Wheat]);
        else if (Offer(instigator, forceAction)) PutIn(instigator, mill.StartProcess);
    }
}
