namespace Quorin;

public sealed class StairBaseBuilding : SavedBuilding<SBIStair>
{
    public float health;

    public override void OnActivated()
    {
        base.OnActivated();
        health = BaseBuildingDamagable.MAX_HEALTH;
    }

    protected override void Load(SBIStair record) => health = record.health;
    protected override void Save(SBIStair record) => record.health = health;
}

public sealed class StairsLongBaseBuilding : SavedBuilding<SBIStairLong>
{
    public float health;

    public override void OnActivated()
    {
        base.OnActivated();
        health = BaseBuildingDamagable.MAX_HEALTH;
    }

    protected override void Load(SBIStairLong record) => health = record.health;
    protected override void Save(SBIStairLong record) => record.health = health;
}
