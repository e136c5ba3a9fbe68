using static Quorin.AbstractDamagable;

namespace Quorin.UI;

/// <summary>The sign of what killed somebody.</summary>
public sealed record DamageTypeIcon(DamageType damageType, Sprite Icon)
{
    static readonly ItemType[] weapons =
    [
        ItemType.Spear, ItemType.MetalSpear, ItemType.Katana, ItemType.Whip, ItemType.Mace, ItemType.Knukle, ItemType.ThrowingAxe,
    ];

    public static readonly IReadOnlyList<DamageTypeIcon> All =
    [
        .. weapons.Select(static weapon => new DamageTypeIcon(Enum.Parse<DamageType>($"{weapon}"), ItemIcons.Of(weapon))),
        new(DamageType.BowArrow, ItemIcons.Of(ItemType.Bow)), new(DamageType.BowArrowPoison, ItemIcons.Of(ItemType.Bow)),
        new(DamageType.CrossbowBolt, ItemIcons.Of(ItemType.Crossbow)), new(DamageType.CrossbowBoltPoison, ItemIcons.Of(ItemType.Crossbow)),
        new(DamageType.Shark, HudIcons.Shark), new(DamageType.PoisonTick, ScreenIcons.Skull),
    ];
}
