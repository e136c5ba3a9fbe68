using static Quorin.AbstractDamagable;

namespace Quorin;

/// <summary>How a blow on a player sounds.</summary>
static class ImpactSounds
{
    const string Knuckles = "event:/PVP Weapons/Knuckles/wp_knuckles_impact";

    public static string? Of(bool isBlocked, ItemType shield, DamageType type) => isBlocked ? OnShield(shield) : OnBody(type);

    static string? OnShield(ItemType shield) => shield switch
    {
        ItemType.Spear or ItemType.MetalSpear or ItemType.Bow or ItemType.Crossbow or ItemType.ThrowingAxe => "event:/PVP Weapons/Impacts/wp_impact_wood",
        ItemType.Katana or ItemType.Mace => "event:/PVP Weapons/Impacts/wp_impact_metal",
        ItemType.Knukle or ItemType.Whip => Knuckles,
        _ => null,
    };

    static string? OnBody(DamageType type) => type switch
    {
        DamageType.Spear or DamageType.MetalSpear => "event:/PVP Weapons/NEW/npc_impact_meleeSharp_3d",
        DamageType.BowArrow or DamageType.BowArrowPoison or DamageType.CrossbowBolt or DamageType.CrossbowBoltPoison => "event:/Weapons/Impact/arrow_impact_enemy",
        DamageType.Katana => "event:/PVP Weapons/Katana/wp_katana_impact",
        DamageType.Whip => "event:/PVP Weapons/Whip/wp_whip_impact",
        DamageType.Mace => "event:/PVP Weapons/Mace/wp_mace_impact",
        DamageType.Knukle => Knuckles,
        DamageType.ThrowingAxe => "event:/PVP Weapons/Throwing Axe/wp_axe_impact",
        _ => null,
    };
}
