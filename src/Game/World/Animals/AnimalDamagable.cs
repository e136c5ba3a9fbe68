using Quorin.AI;

namespace Quorin;

/// <summary>Turns hits into lost health of a land animal.</summary>
public sealed class AnimalDamagable : CreatureDamagable
{
    [Wired] public AICharacter AiCharacter = null!;

    static readonly Dictionary<DamageType, Wound> wounds = new(WeaponWounds)
    {
        [DamageType.Knukle] = WeaponWounds[DamageType.Knukle] with { Damage = 3 },
        [DamageType.ThrowingAxe] = WeaponWounds[DamageType.Spear] with { Damage = 4 },
        [DamageType.CabanAttack] = new(5),
        [DamageType.CabanSecondaryAttack] = new(25),
    };

    public override bool IsDead() => AiCharacter.IsDead;

    public override void TakeDamage(DamageType type, AbstractDamagable? initiator, Vector3 hitPoint, Vector3 normal)
    {
        if (IsDead()) return;
        if (hitPoint != Vector3.Zero) ParticleManager.Instance?.SpawnBlood(hitPoint, normal);
        var wound = wounds.GetValueOrDefault(type);
        if (wound?.Sound is { } sound) AudioManager.Instance?.Play(Object, sound);
        if (!IsOwn)
        {
            Report(type, initiator, hitPoint, normal);
            return;
        }
        if (wound is not null)
        {
            Keep(wound, AiCharacter.bowArrowContainer, AiCharacter.buffController);
            AiCharacter.hp -= wound.Damage;
        }
        AiCharacter.OnTakeDamage(initiator);
    }

    public override void TakeFlatDamage(float damage, DamageType type)
    {
        if (IsOwn) AiCharacter.hp -= (int)damage;
        else Report(damage, type);
    }
}
