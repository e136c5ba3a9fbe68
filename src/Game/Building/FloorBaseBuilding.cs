namespace Quorin;

public sealed class FloorBaseBuilding : SavedBuilding<SBIFloor>
{
    public BaseBuildingDamagable? damagable;
    public WaveObjectMover? waveObjectMover;

    protected override void Load(SBIFloor record)
    {
        if (damagable is not null) damagable.health = record.health;
        waveObjectMover?.InitWave();
    }

    protected override void Save(SBIFloor record)
    {
        if (damagable is not null) record.health = damagable.health;
    }
}
