namespace Quorin;

/// <summary>Turns hits into lost health. In a room only the owner of the shark counts them.</summary>
public sealed class SharkDamagable : AbstractDamagable
{
    const string Stab = "event:/PVP Weapons/NEW/npc_impact_meleeSharp_3d", ArrowHit = "event:/Weapons/Impact/arrow_impact_enemy";

    [Wired] public Shark Shark = null!;

    /// <summary>What a kind of hit does to a shark.</summary>
    sealed record Wound(int Damage, string Sound, ItemType Stuck = ItemType.None, bool IsPoisoned = false);

    static readonly Dictionary<DamageType, Wound> wounds = new()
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

    bool IsOwn => !Net.InRoom || networkView is null or { IsMine: true };

    public override bool IsDead() => Shark.currentHP < 1;

    public override void TakeDamage(DamageType type, AbstractDamagable? initiator, Vector3 hitPoint, Vector3 normal)
    {
        ParticleManager.Instance.OrNull()?.SpawnBlood(hitPoint, normal);
        if (!IsOwn)
        {
            networkView!.Call(nameof(RPC_TakeDamage), NetTarget.Owner, type, initiator?.DamagableId ?? 0, hitPoint, normal);
            return;
        }
        if (type == DamageType.Lightning) Lose(Shark.currentHP);
        else if (wounds.GetValueOrDefault(type) is { } wound) Suffer(wound);
        Shark.OnTakenDamage();
    }

    public override void TakeFlatDamage(float damage, DamageType type)
    {
        if (!IsOwn)
        {
            networkView!.Call(nameof(RPC_TakeFlatDamage), NetTarget.Owner, damage, type);
            return;
        }
        Lose((int)MathF.Round(damage));
        Shark.OnTakenDamage();
    }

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

    void Suffer(Wound wound)
    {
        Lose(wound.Damage);
        AudioManager.Instance.OrNull()?.Play(Object, wound.Sound);
        if (wound.Stuck != ItemType.None) Shark.bowArrowContainer.AddBowArrow(wound.Stuck);
        if (wound.IsPoisoned) Shark.BuffController.AddBuff(BuffType.Poison);
    }

    void Lose(int health) => Shark.currentHP = Math.Max(Shark.currentHP - health, 0);

}
