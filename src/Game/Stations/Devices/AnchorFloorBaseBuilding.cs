namespace Quorin;

public sealed class AnchorFloorBaseBuilding : SavedBuilding<SBIAnchorFloor>
{
    public AnchorFloorState currentState;
    [Wired] public BaseBuildingDamagable damagable = null!;
    [Wired] public WaveObjectMover WaveObjectMover = null!;

    public enum AnchorFloorState { None, ReadyToDown, Downed, Unready }

    public override void OnActivated()
    {
        base.OnActivated();
        currentState = AnchorFloorState.ReadyToDown;
        damagable.RestoreHP();
    }

    // An anchor floor always comes back whole.
    protected override void Load(SBIAnchorFloor record)
    {
        record.health = BaseBuildingDamagable.MAX_HEALTH;
        WaveObjectMover.InitWave();
        currentState = record.state;
    }

    protected override void Save(SBIAnchorFloor record)
    {
        record.state = currentState;
        record.health = BaseBuildingDamagable.MAX_HEALTH;
    }
}
