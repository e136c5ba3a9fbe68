namespace Quorin;

public sealed class CeilBaseBuilding : SavedBuilding<SBICeil>
{
    [Wired] public BaseBuildingDamagable damagable = null!;

    protected override void Save(SBICeil record) => record.health = damagable.health;
}
