using static Quorin.AbstractDamagable;

namespace Quorin.Weapons;

/// <summary>
/// Swings again and again while the button is held, in a rhythm of its own, and hits half-way through each swing. A swing that has
/// begun hits, even when the button is let go before.
/// </summary>
/// <param name="seconds">What one swing takes: the weight of the weapon.</param>
/// <param name="variants">How many ways of swinging the arms know.</param>
public abstract class SwingWeapon(DamageType damage, float seconds, float reach = 2.5f, int variants = 1) : MeleeWeapon(damage)
{
    public float AttackSpeed = seconds;

    protected MeleeState currentState;
    float startAttackAnimTime, timeAttack;
    bool alreadyAttack, preventAttack;

    /// <summary>Too heavy to begin anew before the last swing is over.</summary>
    protected virtual bool EndsEverySwing => false;

    /// <summary>In matches it hurts from here on, as a share of the swing: before, the arm still reaches back.</summary>
    const float Lands = 0.3f;

    protected override bool IsStriking => (currentState == MeleeState.Attack || preventAttack) && Time.Now >= startAttackAnimTime + Lands * AttackSpeed;

    public override void OnActivate()
    {
        base.OnActivate();
        ChangeState(MeleeState.Idle);
    }

    public override void OnDeactivate()
    {
        (currentState, preventAttack) = (MeleeState.None, false);
        base.OnDeactivate();
    }

    public void ChangeState(MeleeState newState)
    {
        if (newState == currentState) return;

        currentState = newState;
        Show(attack: newState == MeleeState.Attack, block: newState == MeleeState.Block);
    }

    protected override void OnFrame()
    {
        if (!IsAtWork) return;

        EndBlow();
        switch (currentState)
        {
            case MeleeState.Idle:
                Rest();
                break;
            case MeleeState.Attack:
                Swing();
                break;
            case MeleeState.Block:
                preventAttack = false;
                if (EndsBlock) ChangeState(MeleeState.Idle);
                break;
        }
    }

    void Rest()
    {
        if (preventAttack && Time.Now > timeAttack)
        {
            preventAttack = false;
            Strike();
        }
        if (IsHandWanted) return;

        if (Wishes.actionDown || Wishes.action)
        {
            if (EndsEverySwing && Time.Now <= startAttackAnimTime + AttackSpeed) return;

            ChangeState(MeleeState.Attack);
            BeginSwing();
        }
        else if (WantsToBlock) ChangeState(MeleeState.Block);
    }

    void Swing()
    {
        if (Wishes.action)
        {
            if (Time.Now > startAttackAnimTime + AttackSpeed) BeginSwing();
            if (!alreadyAttack && Time.Now >= timeAttack) Strike();
            return;
        }
        preventAttack = !alreadyAttack;
        ChangeState(MeleeState.Idle);
    }

    void BeginSwing()
    {
        (startAttackAnimTime, timeAttack) = (Time.Now, Time.Now + AttackSpeed * 0.5f);
        (alreadyAttack, preventAttack) = (false, false);
        if (variants > 1) Arms.SetMeleeAttackType(Random.Shared.BetweenInclusive(0, variants - 1));
        BeginBlow(AttackSpeed);
    }

    void Strike()
    {
        alreadyAttack = true;
        if (!StrikeAhead(reach)) return;

        Arms.FeelHit();
        if (ImpactSounds.Of(isBlocked: false, itemType, Damage) is { } sound) AudioManager.Instance?.PlayAtPosition(sound, Object);
    }
}
