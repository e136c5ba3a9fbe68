using static Quorin.AbstractDamagable;

namespace Quorin;

/// <summary>How a blow on a player sounds.</summary>
static class ImpactSounds
{
    public static string? Of(bool isBlocked, ItemType shield, DamageType type) => isBlocked ? WeaponTable.Of(shield)?.Parry : WeaponTable.HitOf(type)?.Sound;
}
