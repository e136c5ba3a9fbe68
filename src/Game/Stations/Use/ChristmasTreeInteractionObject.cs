namespace Quorin.Interaction;

public sealed class ChristmasTreeInteractionObject : StationInteractionObject
{
    public ChristmasTree tree = null!;

    public override void Interact(Player instigator, bool forceAction)
    {
        if (Held(instigator) == ItemType.ChristmasTreeToy && tree.CanAddToy()) PutIn(instigator, forceAction, tree.AddToy);
        else Refuse(instigator);
    }
}
