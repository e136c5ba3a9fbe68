namespace Quorin.Interaction;

public sealed class WaterMakerInteractionObject : StationInteractionObject
{
    public WaterMaker wmScript = null!;

    protected override bool YieldsToAxe => false;

    public override void Interact(Player instigator, bool forceAction)
    {
        var held = Held(instigator);
        // A cup that fits nowhere does not hold up an axe.
        var mayChop = wmScript.ready && HoldsAxe(instigator) && !CanTake(instigator, ItemType.CupFull, forceAction);
        if (mayChop || Tween.IsRunning(instigator, Interactions.BucketInteract)) Refuse(instigator);
        else if (wmScript.ready && !instigator.armsAnimator.EatAnimNow)
        {
            if (Offer(instigator, forceAction) && HasRoom(instigator, ItemType.CupFull, forceAction)) TakeCupFull(instigator);
        }
        else if (held == ItemType.Planks && !wmScript.gotWood)
        {
            if (Offer(instigator, forceAction)) PutIn(instigator, wmScript.AddWood);
        }
        else if (!wmScript.gotCup && !wmScript.ready && HoldsCup(instigator))
        {
            if (Offer(instigator, forceAction)) PutIn(instigator, wmScript.AddCup, Slot(instigator)!.propCond[0]);
        }
        else if (held == ItemType.BucketFull && !wmScript.gotWater)
        {
            if (Offer(instigator, forceAction)) PourIn(instigator);
        }
        else if (wmScript.SecondsLeft is { } seconds) Await(instigator, seconds);
        else Refuse(instigator, [.. Missing()]);
    }

    IEnumerable<ItemType> Missing()
    {
        if (!wmScript.gotWater) yield return ItemType.BucketFull;
        if (!wmScript.gotCup) yield return ItemType.Cup;
        if (!wmScript.gotWood) yield return ItemType.Planks;
    }

    void TakeCupFull(Player instigator)
    {
        GrantToGuest(instigator, ItemType.CupFull, wmScript.cupCond);
        wmScript.TakeFullCup();
        instigator.armsAnimator.TakeAnimation(() =>
        {
            BeginAction(instigator);
            GiveHere(instigator, ItemType.CupFull, wmScript.cupCond);
            StatsManager.Instance?.AddStat(StatisticsId.WatermakerDone, 1);
            SaveStation();
        }, () =>
        {
            PlayFor(instigator, Picked);
            instigator.armsAnimator.canTake = false;
        });
    }

    void PourIn(Player instigator)
    {
        BeginAction(instigator);
        var slot = Slot(instigator)!;
        BucketGesture.Play(instigator, wmScript.bucketAnimTarget!, turnSeconds: 0.7f, () =>
        {
            instigator.bucket.PourWater_WaterMaker();
            After(Bucket.SecondsToPour, () => AudioManager.Instance?.PlayAtPosition("event:/Character/Items/pl_pour_water", Object));
        }, () =>
        {
            wmScript.AddWater();
            BucketGesture.Empty(slot);
            SaveStation();
        });
    }
}
