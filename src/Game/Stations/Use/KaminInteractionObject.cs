namespace Quorin.Interaction;

public sealed class KaminInteractionObject : StationInteractionObject
{
    public Kamin kamin = null!;

    public override void Interact(Player instigator, bool forceAction)
    {
        if (!kamin.CanAddWood()) Refuse(instigator);
        else if (Held(instigator) == ItemType.Planks) PutIn(instigator, forceAction, kamin.AddWood);
        else Refuse(instigator, [ItemType.Planks]);
    }
}
