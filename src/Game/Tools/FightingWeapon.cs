namespace Quorin.Weapons;

/// <summary>A weapon that its owner also holds in the way of blows.</summary>
public abstract class FightingWeapon : PlayerBaseWeapon
{
    /// <summary>What a weapon does that is swung or thrown; those that shoot have states of their own.</summary>
    protected MeleeState State { get; private set; }

    protected bool WantsToBlock => Wishes.block && PlayerOwner.CanUseBlock;

    /// <summary>By his own will, be it over his bag, or because his arms are tired.</summary>
    protected bool EndsBlock => !Wishes.block || !PlayerOwner.IsBlockDamage;

    public override void OnActivate()
    {
        base.OnActivate();
        ChangeState(MeleeState.Idle);
    }

    public override void OnDeactivate()
    {
        if (!wasActivate) return;

        ChangeState(MeleeState.None);
        base.OnDeactivate();
    }

    public void ChangeState(MeleeState newState)
    {
        if (newState == State) return;

        State = newState;
        Show(attack: newState == MeleeState.Attack, block: newState == MeleeState.Block);
    }

    protected void Show(bool attack, bool block)
    {
        Arms.SetAttackAnim(attack);
        PlayerOwner.IsBlockDamage = block;
    }
}
