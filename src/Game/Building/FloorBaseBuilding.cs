namespace Quorin;

public sealed class FloorBaseBuilding : SavedBuilding<SBIFloor>
{
    [Wired] public BaseBuildingDamagable damagable = null!;
    [Wired] public WaveObjectMover waveObjectMover = null!;

    protected override void Load(SBIFloor record)
    {
        damagable.health = record.health;
        waveObjectMover.InitWave();
    }

    protected override void Save(SBIFloor record) => record.health = damagable.health;
}
