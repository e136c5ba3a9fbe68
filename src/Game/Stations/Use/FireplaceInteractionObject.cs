namespace Quorin.Interaction;

public sealed class FireplaceInteractionObject : StationInteractionObject
{
    public FirePlace firePlace = null!;

    protected override bool YieldsToAxe => false;
    protected override string TakeSound => Click;

    public override void Interact(Player instigator, bool forceAction)
    {
        var held = Held(instigator);
        if (held == ItemType.Planks && !firePlace.gotWood)
        {
            if (Offer(instigator, forceAction)) PutIn(instigator, firePlace.AddWood);
        }
        else if (firePlace.foodType == ItemType.None && firePlace.IsRawFood(held))
        {
            if (Offer(instigator, forceAction)) PutIn(instigator, firePlace.AddFood, held);
        }
        else if (firePlace.gotFat && HoldsCup(instigator))
        {
            if (!Offer(instigator, forceAction)) return;

            firePlace.gotFat = false;
            TakeFat(instigator);
        }
        else if (firePlace.IsCookedFood(firePlace.foodType) && CanTake(instigator, firePlace.foodType, forceAction))
        {
            if (!Offer(instigator, forceAction) || !HasRoom(instigator, firePlace.foodType, forceAction)) return;

            var food = firePlace.foodType;
            firePlace.FoodTaken();
            TakeFood(instigator, food);
        }
        else if (firePlace.SecondsLeft is { } seconds) Await(instigator, seconds);
        else if (!firePlace.gotWood) Refuse(instigator, [ItemType.Planks]);
        else Refuse(instigator, firePlace.HasFood() ? [] : FoodFor(instigator.Inventory), isChoice: true);
    }

    /// <summary>Wood alone does not burn. Whoever carries nothing raw is told of the first fish he will catch.</summary>
    ItemType[] FoodFor(PlayerInventory bag) => [.. firePlace._fireplaceFood.rawFood.Where(bag.HasInventoryItem).DefaultIfEmpty(ItemType.RawFish)];
}
