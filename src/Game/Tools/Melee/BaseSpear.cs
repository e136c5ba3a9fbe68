namespace Quorin.Weapons;

/// <summary>A spear. Outside matches, its blow hits when the arms' animation calls <see cref="Thrust"/>.</summary>
public abstract class BaseSpear : MeleeWeapon
{
    bool readyAttack;

    protected override bool IsStriking => readyAttack;

    public void Thrust() => StrikeAhead();

    protected override void OnFrame()
    {
        if (!RoomRules.Current.IsFight || !IsAtWork) return;

        if (EndBlow()) readyAttack = false;
        if (PlayerOwner.IsBlockDamage || MyUtils.IsClickDownUI() || !Wishes.actionDown && !Wishes.action) return;

        readyAttack = true;
        BeginBlow();
    }
}

public class Spear : BaseSpear;
public class MetalSpear : BaseSpear;
