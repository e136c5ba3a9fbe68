using static Quorin.AbstractDamagable;

namespace Quorin.Weapons;

/// <summary>A spear hits at the moment the arms thrust, and they tell it when that is.</summary>
public abstract class BaseSpear(DamageType damage) : MeleeWeapon(damage)
{
    const float ThrustSeconds = 0.9f, Reach = 2.5f;

    bool readyAttack;

    protected override bool IsStriking => readyAttack;

    public void Thrust() => StrikeAhead(Reach);

    protected override void OnFrame()
    {
        if (!RoomRules.Current.IsFight || !IsAtWork) return;

        if (EndBlow()) readyAttack = false;
        if (PlayerOwner.IsBlockDamage || MyUtils.IsClickDownUI() || !Wishes.actionDown && !Wishes.action) return;

        readyAttack = true;
        BeginBlow(ThrustSeconds);
    }
}

public class Spear() : BaseSpear(DamageType.Spear);
public class MetalSpear() : BaseSpear(DamageType.MetalSpear);
