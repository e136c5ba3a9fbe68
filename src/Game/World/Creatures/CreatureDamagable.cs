namespace Quorin;

/// <summary>A creature that weapons hurt. In a room only its owner counts; the others report their hits.</summary>
public abstract class CreatureDamagable : AbstractDamagable
{
    const string Stab = "event:/PVP Weapons/NEW/npc_impact_meleeSharp_3d", ArrowHit = "event:/Weapons/Impact/arrow_impact_enemy";

    /// <summary>What a kind of hit does to a creature.</summary>
    protected sealed record Wound(int Damage, string? Sound = null, ItemType Stuck = ItemType.None, bool IsPoisoned = false);

    protected static readonly Dictionary<DamageType, Wound> WeaponWounds = new()
    {
        [DamageType.Spear] = new(5, Stab),
        [DamageType.Whip] = new(5, Stab),
        [DamageType.Knukle] = new(5, Stab),
        [DamageType.MetalSpear] = new(10, Stab),
        [DamageType.Katana] = new(12, Stab),
        [DamageType.Mace] = new(30, Stab),
        [DamageType.BowArrow] = new(5, ArrowHit, ItemType.BowArrow_Level1),
        [DamageType.BowArrowPoison] = new(3, ArrowHit, ItemType.BowArrow_Poison, IsPoisoned: true),
        [DamageType.ThrowingAxe] = new(4, ArrowHit),
        [DamageType.CrossbowBolt] = new(10, ArrowHit, ItemType.CrossbowBolt),
        [DamageType.CrossbowBoltPoison] = new(8, ArrowHit, ItemType.CrossbowBoltPoison, IsPoisoned: true),
    };

    protected bool IsOwn => !Net.InRoom || networkView is null or { IsMine: true };

    [NetCall(From = NetSender.Anyone)]
    public void RPC_TakeDamage(DamageType type, int initiatorId, Vector3 hitPoint, Vector3 normal)
    {
        if (Enum.IsDefined(type)) TakeDamage(type, initiatorId > 0 ? Get(initiatorId) : null, hitPoint, normal);
    }

    [NetCall(From = NetSender.Anyone)]
    public void RPC_TakeFlatDamage(float damage, DamageType type)
    {
        if (damage is >= 0 and < 1000) TakeFlatDamage(damage, type);
    }

    protected void Report(DamageType type, AbstractDamagable? initiator, Vector3 hitPoint, Vector3 normal) =>
        networkView!.Call(nameof(RPC_TakeDamage), NetTarget.Owner, type, initiator?.DamagableId ?? 0, hitPoint, normal);

    protected void Report(float damage, DamageType type) => networkView!.Call(nameof(RPC_TakeFlatDamage), NetTarget.Owner, damage, type);

    /// <summary>Arrows stay in the body, and some are poisoned.</summary>
    protected static void Keep(Wound wound, BowArrowContainer arrows, BuffableEntity buffs)
    {
        if (wound.Stuck != ItemType.None) arrows.AddBowArrow(wound.Stuck);
        if (wound.IsPoisoned) buffs.AddBuff(BuffType.Poison);
    }
}
