using static Quorin.Island.IslandRouteListData;
using static Quorin.IslandScannerBaseBuilding;

namespace Quorin.Interaction;

public sealed class IslandScannerInteractionObject : StationInteractionObject
{
    public IslandScannerBaseBuilding IslandScanner = null!;

    protected override string TakeSound => Click;

    public override void Interact(Player instigator, bool forceAction)
    {
        var hasBatteryInHand = Held(instigator) == ItemType.IslandScannerSupplyPower;
        if (instigator.IsLocal) IslandScanner.batteryPhantom?.Active = !IslandScanner.hasBattery && hasBatteryInHand;
        if (IslandScanner.currentState == IslandScannerState.Activating)
        {
            Await(instigator, IslandScanner.totalTimeFindIsland - IslandScanner.timerFinderIsland);
            return;
        }
        if (!Offer(instigator, forceAction)) return;

        if (IslandScanner.currentState == IslandScannerState.AwaitPrintRoute) PrintRoute(instigator, forceAction);
        else if (IslandScanner.hasBattery) ClaimBattery(instigator, forceAction);
        else if (hasBatteryInHand)
        {
            InteractOut();
            IslandScanner.AddBattery(Slot(instigator)!.data[0]);
            Place(instigator);
        }
        else
        {
            BeginAction(instigator);
            if (instigator.IsLocal) TopMessagingInfoController.Instance?.ShowMessage(Texts.Get("IslandScanner/Interaction/BatteryNeed"));
        }
    }

    public override void InteractOut() => IslandScanner.batteryPhantom?.Active = false;

    void ClaimBattery(Player instigator, bool forceAction)
    {
        var item = IslandScanner.batteryCapacity < 1 ? ItemType.IslandScannerSupplyPowerDischarged : ItemType.IslandScannerSupplyPower;
        if (!HasRoom(instigator, item, forceAction)) return;

        var data = Json.Write(IslandScanner.GetModelBattery());
        IslandScanner.ClaimBattery();
        TakeOut(instigator, item, data: data);
    }

    void PrintRoute(Player instigator, bool forceAction)
    {
        var route = IslandRouteListFactory.GetRandomIslandRouteList(false);
        var page = route.islandSize switch
        {
            IslandSize.Medium => ItemType.IslandScannerRoutePageMedium,
            IslandSize.Large => ItemType.IslandScannerRoutePageBig,
            _ => ItemType.IslandScannerRoutePageSmall,
        };
        if (IslandScanner.lockInteract || !HasRoom(instigator, page, forceAction)) return;

        IslandScanner.PrintRouteList(() => TakeOut(instigator, page, data: Json.Write(route)));
        Reach(instigator, Click);
    }
}
