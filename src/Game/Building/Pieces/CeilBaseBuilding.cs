namespace Quorin;

public sealed class CeilBaseBuilding : SavedBuilding<SBICeil>
{
    [Wired] public BaseBuildingDamagable damagable = null!;

    public override void OnActivated()
    {
        base.OnActivated();
        damagable.RestoreHP();
    }

    protected override void Save(SBICeil record) => record.health = damagable.health;
}
