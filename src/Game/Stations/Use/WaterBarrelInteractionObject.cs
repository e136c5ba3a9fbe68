namespace Quorin.Interaction;

/// <summary>An empty cup goes under the tap, a full one into the barrel; and whoever comes takes the cup that is ready.</summary>
public sealed class WaterBarrelInteractionObject : StationInteractionObject
{
    public WaterBarrelBaseBuilding WaterBarrel = null!;

    public override void Interact(Player instigator, bool forceAction)
    {
        if (instigator.armsAnimator.EatAnimNow) Refuse(instigator);
        else if (HoldsCup(instigator) && WaterBarrel.CanAddCup())
        {
            if (Offer(instigator, forceAction)) PutIn(instigator, WaterBarrel.AddEmptyCup, Slot(instigator)!.propCond[0]);
        }
        else if (WaterBarrel.CanTakeCup())
        {
            if (!Offer(instigator, forceAction) || !HasRoom(instigator, ItemType.CupFull, forceAction)) return;

            WaterBarrel.TakeFullCup();
            TakeOut(instigator, ItemType.CupFull, condition: WaterBarrel.cupCond);
        }
        else if (Held(instigator) == ItemType.CupFull && WaterBarrel.CanAddWater())
        {
            if (!Offer(instigator, forceAction)) return;

            WaterBarrel.AddWater();
            TurnHeld(instigator, ItemType.CupFull, ItemType.Cup);
            Reach(instigator, Click);
        }
        else Refuse(instigator);
    }
}
