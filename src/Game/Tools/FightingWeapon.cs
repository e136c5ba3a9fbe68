namespace Quorin.Weapons;

/// <summary>A weapon that its owner also holds in the way of blows.</summary>
public abstract class FightingWeapon : PlayerBaseWeapon
{
    protected bool WantsToBlock => Wishes.block && PlayerOwner.CanUseBlock;

    /// <summary>By his own will, or because his arms are tired.</summary>
    protected bool EndsBlock => Wishes.blockUp || !PlayerOwner.IsBlockDamage;

    public override void OnDeactivate()
    {
        if (!wasActivate) return;

        Show(attack: false, block: false);
        base.OnDeactivate();
    }

    protected void Show(bool attack, bool block)
    {
        Arms.SetAttackAnim(attack);
        PlayerOwner.IsBlockDamage = block;
    }
}
