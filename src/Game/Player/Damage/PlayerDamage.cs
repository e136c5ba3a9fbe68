using static Quorin.AbstractDamagable;

namespace Quorin;

/// <summary>What a hit costs a player, as a share of full health.</summary>
public sealed record PlayerDamage(float Loss, float LossInMatch)
{
    PlayerDamage(float loss) : this(loss, loss) { }

    /// <summary>Whether the death window can name it as the cause.</summary>
    public bool IsRemembered { get; init; } = true;
    public bool Poisons { get; init; }

    /// <summary>What stays in the body.</summary>
    public ItemType Stuck { get; init; }

    /// <summary>Only players fight with these; who hits is known by the message's sender.</summary>
    public bool IsWeapon { get; init; } = true;

    static readonly Dictionary<DamageType, PlayerDamage> all = new()
    {
        [DamageType.Spear] = new(0.12f, 0.21f),
        [DamageType.MetalSpear] = new(0.20f, 0.22f),
        [DamageType.Shark] = new(0.2f) { IsWeapon = false },
        [DamageType.BowArrow] = new(0.05f, 0.20f) { Stuck = ItemType.BowArrow_Level1 },
        [DamageType.BowArrowPoison] = new(0.03f, 0.16f) { Poisons = true, Stuck = ItemType.BowArrow_Poison },
        [DamageType.Thorns] = new(0.1f) { IsWeapon = false },
        [DamageType.CabanAttack] = new(0.05f) { IsWeapon = false },
        [DamageType.CabanSecondaryAttack] = new(0.25f) { IsWeapon = false },
        [DamageType.Katana] = new(0.23f) { IsRemembered = false },
        [DamageType.Whip] = new(0.22f) { IsRemembered = false },
        [DamageType.Mace] = new(0.35f) { IsRemembered = false },
        [DamageType.Knukle] = new(0.1f) { IsRemembered = false },
        [DamageType.ThrowingAxe] = new(0.22f) { IsRemembered = false },
        [DamageType.CrossbowBolt] = new(0.22f) { IsRemembered = false, Stuck = ItemType.CrossbowBolt },
        [DamageType.CrossbowBoltPoison] = new(0.18f) { IsRemembered = false, Poisons = true, Stuck = ItemType.CrossbowBoltPoison },
    };

    public static PlayerDamage? Of(DamageType type) => all.GetValueOrDefault(type);
    public static bool CanStick(ItemType item) => item != ItemType.None && all.Values.Any(damage => damage.Stuck == item);
}
