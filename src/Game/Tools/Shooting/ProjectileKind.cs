using static Quorin.AbstractDamagable;

namespace Quorin.Weapons;

/// <summary>What is special about one kind of projectile.</summary>
/// <param name="Contact">Its sound on anything solid, if that does not depend on what it hits.</param>
sealed record ProjectileKind(DamageType Damage, string Launch, string? Contact = null)
{
    const string Bow = "event:/PVP Weapons/NEW/wp_bow_shot_3d", Crossbow = "event:/PVP Weapons/Crossbow/wp_crossbow_shot";

    static readonly ProjectileKind unknown = new(DamageType.None, Bow);

    static readonly Dictionary<ItemType, ProjectileKind> all = new()
    {
        [ItemType.BowArrow_Level1] = new(DamageType.BowArrow, Bow),
        [ItemType.BowArrow_Poison] = new(DamageType.BowArrowPoison, Bow),
        [ItemType.CrossbowBolt] = new(DamageType.CrossbowBolt, Crossbow),
        [ItemType.CrossbowBoltPoison] = new(DamageType.CrossbowBoltPoison, Crossbow),
        [ItemType.ThrowingAxe] = new(DamageType.ThrowingAxe, "event:/PVP Weapons/Throwing Axe/wp_axe_throw", "event:/PVP Weapons/Throwing Axe/wp_axe_impact"),
    };

    public static ProjectileKind Of(ItemType item) => all.GetValueOrDefault(item, unknown);
}
