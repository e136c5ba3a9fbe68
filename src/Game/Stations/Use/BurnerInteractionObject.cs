using Quorin.Building;

namespace Quorin.Interaction;

/// <summary>Logs and raw food into a big fire, cooked food out of it.</summary>
public abstract class BurnerInteractionObject : StationInteractionObject
{
    protected override bool YieldsToAxe => false;
    protected abstract BurnerStation Station { get; }

    protected void AddHeld(Player instigator, bool forceAction)
    {
        var held = Held(instigator);
        var isWood = held == ItemType.Planks && Station.CanAddWood();
        var burner = Station.IsRawFood(held) ? Station.GetEmptyBurner() : null;
        if (!isWood && burner is null)
        {
            Refuse(instigator);
            return;
        }
        if (!Offer(instigator, forceAction)) return;

        if (isWood) Station.AddWood();
        else Station.AddFood(held, burner!);
        Place(instigator);
    }

    protected void TakeFrom(BurnerFurnaceBig burner, Player instigator, bool forceAction)
    {
        var food = burner.GetFoodType();
        if (!CanTake(instigator, food, forceAction))
        {
            Refuse(instigator);
            return;
        }
        if (!Offer(instigator, forceAction) || !HasRoom(instigator, food, forceAction)) return;

        burner.Clear();
        TakeFood(instigator, food, () =>
        {
            burner.UpdateView();
            Station.UpdateView();
        });
    }
}
