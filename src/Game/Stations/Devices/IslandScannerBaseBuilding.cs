namespace Quorin;

public sealed class IslandScannerBaseBuilding : UsedBuilding<SBIIslandScanner>
{
    public bool hasBattery;
    public int batteryCapacity, batterMaxCapacity;
    public float timerFinderIsland, totalTimeFindIsland;
    public IslandScannerState currentState;

    public enum IslandScannerState { Off, NotEnergy, Activating, AwaitPrintRoute }

    protected override void Load(SBIIslandScanner record)
    {
        hasBattery = record.hasBattery;
        batteryCapacity = record.batteryCapacity;
        batterMaxCapacity = record.batteryMaxCapacity;
        timerFinderIsland = record.timerFinderIsland;
        totalTimeFindIsland = record.totalTimeFindIsland;
        currentState = record.currentState;
    }

    protected override void Save(SBIIslandScanner record)
    {
        record.hasBattery = hasBattery;
        record.batteryCapacity = batteryCapacity;
        record.batteryMaxCapacity = batterMaxCapacity;
        record.timerFinderIsland = timerFinderIsland;
        record.totalTimeFindIsland = totalTimeFindIsland;
        record.currentState = currentState;
    }
}
