namespace Quorin.Interaction;

/// <summary>Earth, seeds, water; and in the end the harvest.</summary>
public sealed class GardenBoxInteractionObject : StationInteractionObject
{
    public GardenBoxController gardenBoxController = null!;

    GardenBoxController Box => gardenBoxController;

    public override void Interact(Player instigator, bool forceAction)
    {
        var held = Held(instigator);
        if (held == ItemType.Dirt && !Box.hasDirt)
        {
            if (Offer(instigator, forceAction)) PutIn(instigator, Box.AddDirt);
        }
        else if (GardenCrop.From(held) is { } crop && Box.CanAddSeeds())
        {
            if (Offer(instigator, forceAction)) PutIn(instigator, Box.AddSeeds, crop.Type);
        }
        else if (held == ItemType.BucketFull && Box.CanAddWater())
        {
            if (Offer(instigator, forceAction) && !IsPouring(instigator)) PourBucket(instigator, instigator.bucket.PourWater_Watering, Box.AddWater);
        }
        else if (Box.GetFinishFoodCellBox() is { } cell)
        {
            if (Offer(instigator, forceAction)) Harvest(instigator, cell, forceAction);
        }
        else if (Box is { hasDirt: true, IsFallow: true }) Refuse(instigator, [.. GardenCrop.All.Select(static crop => crop.Seeds)], isChoice: true);
        else Refuse(instigator, Missing());
    }

    ItemType[] Missing() => !Box.hasDirt ? [ItemType.Dirt] : Box.CanAddWater() ? [ItemType.BucketFull] : [];

    void Harvest(Player instigator, GardenBoxCell cell, bool forceAction)
    {
        var crop = GardenCrop.Of(cell.model.gardenCellType)!;
        var count = Random.Shared.BetweenInclusive(crop.Least, crop.Most);
        if (!HasRoom(instigator, crop.Food, forceAction, count)) return;

        cell.Clear();
        if (instigator.IsLocal) instigator.Stats.AddExp(AddExpType.ItemGrowed, 1);
        TakeOut(instigator, crop.Food, count);
    }
}
