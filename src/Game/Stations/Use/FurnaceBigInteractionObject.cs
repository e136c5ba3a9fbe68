namespace Quorin.Interaction;

/// <summary>What is done comes first: nothing can be put in before it is taken.</summary>
public sealed class FurnaceBigInteractionObject : BurnerInteractionObject
{
    public FurnaceBig furnaceBig = null!;

    protected override BurnerStation Station => furnaceBig;

    public override void Interact(Player instigator, bool forceAction)
    {
        if (Held(instigator) == ItemType.Cup) ScoopFat(instigator, forceAction);
        else if (furnaceBig.GetCookedFood() is { } done) TakeFrom(done, instigator, forceAction);
        else AddHeld(instigator, forceAction);
    }

    void ScoopFat(Player instigator, bool forceAction)
    {
        if (!furnaceBig.HasFat() || !HoldsCup(instigator)) Refuse(instigator);
        else if (Offer(instigator, forceAction))
        {
            furnaceBig.ClaimFat();
            TakeFat(instigator);
        }
    }
}
