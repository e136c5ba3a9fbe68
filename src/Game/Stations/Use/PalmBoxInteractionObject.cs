namespace Quorin.Interaction;

public sealed class PalmBoxInteractionObject : StationInteractionObject
{
    public PalmBox PalmBox = null!;

    public override void Interact(Player instigator, bool forceAction)
    {
        var held = Held(instigator);
        if (held == ItemType.Dirt && !PalmBox.gotDirt) PutIn(instigator, forceAction, PalmBox.AddDirt);
        else if (held == ItemType.PalmSeeds && PalmBox is { gotDirt: true, gotSeeds: false }) PutIn(instigator, forceAction, PalmBox.AddSeeds);
        else if (held == ItemType.BucketFull && PalmBox.gotDirt && !PalmBox.soil.IsWet) PourBucket(instigator, forceAction, instigator.bucket.PourWater_Watering, PalmBox.AddWater);
        else Refuse(instigator, Missing());
    }

    ItemType[] Missing() => !PalmBox.gotDirt ? [ItemType.Dirt] : !PalmBox.gotSeeds ? [ItemType.PalmSeeds] : PalmBox.soil.IsWet ? [] : [ItemType.BucketFull];
}
