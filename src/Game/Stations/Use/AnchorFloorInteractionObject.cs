using static Quorin.AnchorFloorBaseBuilding;

namespace Quorin.Interaction;

/// <summary>Lets the anchor down, cuts its rope, or hangs a new one.</summary>
public sealed class AnchorFloorInteractionObject : StationInteractionObject
{
    public AnchorFloorBaseBuilding anchorFloor = null!;

    public override void Interact(Player instigator, bool forceAction)
    {
        var before = anchorFloor.currentState;
        var hangsNew = before == AnchorFloorState.Unready;
        var hasNew = Held(instigator) == ItemType.Anchor;
        if (instigator.IsLocal) anchorFloor.SetVisiblePhantom(hangsNew && hasNew);
        // A second press while the anchor falls would cut its rope, so it is ignored. For other players only the master checks this.
        if (anchorFloor.IsFalling && (instigator.IsLocal || Net.IsMaster)) Refuse(instigator);
        else if (!hangsNew) Switch(instigator, forceAction, anchorFloor.Use);
        else if (hasNew) PutIn(instigator, forceAction, anchorFloor.ChangeState, AnchorFloorState.ReadyToDown);
        else Refuse(instigator);
        if (instigator.IsLocal && before == AnchorFloorState.ReadyToDown && anchorFloor.currentState == AnchorFloorState.Downed) PropsController.Instance?.TellAtAnchor();
    }

    public override void InteractOut() => anchorFloor.SetVisiblePhantom(false);
}
