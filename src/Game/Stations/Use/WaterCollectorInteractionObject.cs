namespace Quorin.Interaction;

public sealed class WaterCollectorInteractionObject : StationInteractionObject
{
    public WaterCollector waterCollector = null!;

    public override void Interact(Player instigator, bool forceAction)
    {
        if (!waterCollector.CanTakeWater()) Refuse(instigator, "Hud/NeedsRain");
        else if (HoldsCup(instigator)) TurnHeld(instigator, forceAction, ItemType.CupFull, Picked, waterCollector.TakeWater);
        else Refuse(instigator, [ItemType.Cup]);
    }
}
