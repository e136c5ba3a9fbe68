namespace Quorin.Interaction;

/// <summary>What the use of all stations has in common: something is put in out of the hand, or taken out.</summary>
public abstract class StationInteractionObject : InteractionObject
{
    protected const string Click = "event:/UI/ui_object_interact", Picked = "event:/Character/Items/env_pick_item", Poured = "event:/Character/Items/pl_pour_fat";

    protected virtual string TakeSound => Picked;

    /// <summary>Brings the records of the kind up to date.</summary>
    protected abstract void SaveStation();

    protected static SlotModel? Slot(Player instigator) => instigator.Inventory.activeSlot.slotModel;
    protected static ItemType Held(Player instigator) => Slot(instigator)?.GetItemType() ?? ItemType.None;

    /// <summary>An empty cup that nobody drinks from.</summary>
    protected static bool HoldsCup(Player instigator) => Held(instigator) == ItemType.Cup && !instigator.armsAnimator.EatAnimNow;

    /// <summary>Nothing can be done with what is in the hand; whoever looks is told what would help.</summary>
    protected static void Refuse(Player instigator, IReadOnlyCollection<ItemType> needs)
    {
        Refuse(instigator);
        if (instigator.IsLocal && needs.Count > 0) BaseUIManager.Instance.EnvironmentTextController.ShowNeeds(needs);
    }

    /// <summary>The thing has left the hand; the hand follows.</summary>
    protected void Place(Player instigator)
    {
        UseUpHeld(instigator);
        instigator.armsAnimator.PlaceAnimation(() => BeginAction(instigator), () =>
        {
            PlayFor(instigator, Click);
            instigator.armsAnimator.canTake = false;
            SaveStation();
        });
    }

    protected void TakeFat(Player instigator)
    {
        Slot(instigator)!.propID[0] = (int)ItemType.CupFat;
        instigator.armsAnimator.TakeAnimation(() =>
        {
            BeginAction(instigator);
            PlayFor(instigator, TakeSound);
            PlayFor(instigator, Poured);
            SaveStation();
        }, null);
    }

    /// <summary>Whoever has something else in his hand needs room in his bag.</summary>
    protected static bool CanTake(Player instigator, ItemType food, bool forceAction) =>
        forceAction || Held(instigator) == ItemType.None || instigator.Inventory.HasFreeSpace(food, 1);

    /// <summary>False, and a word about it, when the bag is full. What others took is theirs.</summary>
    protected static bool HasRoom(Player instigator, ItemType food, bool forceAction)
    {
        if (forceAction || instigator.Inventory.HasFreeSpace(food, 1)) return true;

        TopMessagingInfoController.Instance.OrNull()?.ShowMessage_InventoryFull();
        return false;
    }

    /// <param name="lifted">The moment in which the hand has it.</param>
    protected void TakeFood(Player instigator, ItemType food, Action? lifted = null) => instigator.armsAnimator.TakeAnimation(() => BeginAction(instigator), () =>
    {
        PlayFor(instigator, TakeSound);
        instigator.armsAnimator.canTake = false;
        if (instigator.IsLocal)
        {
            Give(instigator, food, condition: 0);
            StatsManager.Instance.OrNull()?.AddStat(StatisticsId.FoodCoocked, 1);
        }
        lifted?.Invoke();
        SaveStation();
    });

    protected static void Give(Player player, ItemType item, int condition) => player.Inventory.Receive(item, 1, condition, hotBarInclude: true);

    static void UseUpHeld(Player instigator)
    {
        var slot = Slot(instigator)!;
        if (--slot.quantity[0] < 1) slot.Clear();
    }
}
