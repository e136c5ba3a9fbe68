namespace Quorin.Interaction;

/// <summary>A pot or a vase with room for one flower.</summary>
public sealed class FlowerInteraction : StationInteractionObject
{
    public FlowerPlace FlowerPlace = null!;

    public override void Interact(Player instigator, bool forceAction)
    {
        var flower = FlowerPlace.Accepts(Held(instigator));
        if (FlowerPlace.currentType == FlowerType.None && flower != FlowerType.None) PutIn(instigator, forceAction, FlowerPlace.AddFlower, flower);
        else Refuse(instigator);
    }
}
