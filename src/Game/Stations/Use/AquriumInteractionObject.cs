namespace Quorin.Interaction;

/// <summary>A fish in the hand goes in, if there is room. Otherwise one comes out.</summary>
public sealed class AquriumInteractionObject : StationInteractionObject
{
    public Aquarium aquarium = null!;

    public override void Interact(Player instigator, bool forceAction)
    {
        var held = Held(instigator);
        if (aquarium.CanAddFish(held))
        {
            if (Offer(instigator, forceAction)) PutIn(instigator, aquarium.AddFish, held);
        }
        else if (aquarium.CanTakeFish())
        {
            if (instigator.armsAnimator.EatAnimNow) Refuse(instigator);
            else if (Offer(instigator, forceAction)) TakeFish(instigator, forceAction);
        }
        else if (held == ItemType.BucketFull && aquarium.CanAddWater())
        {
            if (Offer(instigator, forceAction) && !IsPouring(instigator)) PourBucket(instigator, instigator.bucket.PourWater_WaterMaker, aquarium.AddWater);
        }
        else Refuse(instigator, aquarium.waterCapacity == 0 ? [ItemType.BucketFull] : []);
    }

    void TakeFish(Player instigator, bool forceAction)
    {
        var kind = aquarium.GetRandomFishType(id);
        if (!HasRoom(instigator, kind, forceAction)) return;

        aquarium.RemoveFish(kind);
        TakeOut(instigator, kind);
    }
}
