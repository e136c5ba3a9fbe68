namespace Quorin;

/// <summary>Where the shark holds on to a tile.</summary>
public sealed class SharkAttackPoint : Component
{
    public BaseBuildingDamagable damagableBuilding = null!;

    public bool Attacked { set => damagableBuilding.SetAttacked(value); }
}
