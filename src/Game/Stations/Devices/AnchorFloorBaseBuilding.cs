namespace Quorin;

public sealed class AnchorFloorBaseBuilding : SavedBuilding<SBIAnchorFloor>
{
    public AnchorFloorState currentState = AnchorFloorState.ReadyToDown;
    [Wired] public BaseBuildingDamagable damagable = null!;
    [Wired] public WaveObjectMover WaveObjectMover = null!;

    public enum AnchorFloorState { None, ReadyToDown, Downed, Unready }

    // An anchor floor always comes back whole.
    protected override void Load(SBIAnchorFloor record)
    {
        record.health = BaseBuildingDamagable.MAX_HEALTH;
        damagable.RestoreHP();
        WaveObjectMover.InitWave();
        currentState = record.state;
    }

    protected override void Save(SBIAnchorFloor record)
    {
        record.state = currentState;
        record.health = BaseBuildingDamagable.MAX_HEALTH;
    }
}
