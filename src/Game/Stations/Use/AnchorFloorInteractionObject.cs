using static Quorin.AnchorFloorBaseBuilding;

namespace Quorin.Interaction;

/// <summary>Lets the anchor down, cuts its rope, or hangs a new one.</summary>
public sealed class AnchorFloorInteractionObject : StationInteractionObject
{
    public AnchorFloorBaseBuilding anchorFloor = null!;

    public override void Interact(Player instigator, bool forceAction)
    {
        var hangsNew = anchorFloor.currentState == AnchorFloorState.Unready;
        var hasNew = Held(instigator) == ItemType.Anchor;
        if (instigator.IsLocal) anchorFloor.SetVisiblePhantom(hangsNew && hasNew);
        if (hangsNew && !hasNew) Refuse(instigator, [ItemType.Anchor]);
        else if (!Offer(instigator, forceAction)) return;
        else if (hangsNew)
        {
            anchorFloor.ChangeState(AnchorFloorState.ReadyToDown);
            InteractOut();
            Place(instigator);
        }
        else
        {
            anchorFloor.Use();
            Reach(instigator, Click);
        }
    }

    public override void InteractOut() => anchorFloor.SetVisiblePhantom(false);
}
