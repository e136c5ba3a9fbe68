namespace Quorin;

/// <summary>Turns hits into lost health of the shark.</summary>
public sealed class SharkDamagable : CreatureDamagable
{
    [Wired] public Shark Shark = null!;

    public override bool IsDead() => Shark.currentHP < 1;

    public override void TakeDamage(DamageType type, AbstractDamagable? initiator, Vector3 hitPoint, Vector3 normal)
    {
        ParticleManager.Instance?.SpawnBlood(hitPoint, normal);
        if (!IsOwn)
        {
            Report(type, initiator, hitPoint, normal);
            return;
        }
        if (type == DamageType.Lightning) Lose(Shark.currentHP);
        else if (WeaponTable.HitOf(type) is { } hit) Suffer(hit);
        Shark.OnTakenDamage();
    }

    public override void TakeFlatDamage(float damage, DamageType type)
    {
        if (!IsOwn)
        {
            Report(damage, type);
            return;
        }
        Lose((int)MathF.Round(damage));
        Shark.OnTakenDamage();
    }

    void Suffer(WeaponHit hit)
    {
        Lose(hit.Wound.Damage);
        AudioManager.Instance?.Play(Object, hit.Wound.Sound!);
        Keep(hit, Shark.bowArrowContainer, Shark.BuffController);
    }

    void Lose(int health) => Shark.currentHP = Math.Max(Shark.currentHP - health, 0);
}
