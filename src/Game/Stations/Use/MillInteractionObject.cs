namespace Quorin.Interaction;

public sealed class MillInteractionObject : StationInteractionObject
{
    public MillBaseBuilding mill = null!;

    public override void Interact(Player instigator, bool forceAction)
    {
        if (mill.CanTakeProduct()) TakeOut(instigator, forceAction, ItemType.Meal, mill.TakeProduct);
        else if (!mill.CanAddWheat()) Await(instigator, mill.SecondsLeft);
        else if (Held(instigator) == ItemType.Wheat) PutIn(instigator, forceAction, mill.StartProcess);
        else Refuse(instigator, [ItemType.Wheat]);
    }
}
