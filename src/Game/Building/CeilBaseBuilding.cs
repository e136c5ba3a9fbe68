namespace Quorin;

public sealed class CeilBaseBuilding : SavedBuilding<SBICeil>
{
    public BaseBuildingDamagable? damagable;

    protected override void Save(SBICeil record) => record.health = damagable?.health ?? BaseBuildingDamagable.FullHealth;
}
