namespace Quorin;

/// <summary>Hurts a little at a time; more poison lasts longer.</summary>
public sealed class PoisonBuff : BaseBuff
{
    public float secondsPerDose = 10, tickTime = 1;

    /// <summary>In hundredths of a player's health.</summary>
    public float damage = 1;

    float duration, tick;

    public PoisonBuff() => type = BuffType.Poison;

    public override void OnAdded()
    {
        base.OnAdded();
        duration += secondsPerDose;
        ShowPoisoned();
    }

    public override void OnUpdate(float deltaTime)
    {
        if (!active) return;

        duration -= deltaTime;
        if (duration <= 0) OnEnd();
        else if (tick > 0) tick -= deltaTime;
        else
        {
            tick = tickTime;
            Get<AbstractDamagable>()?.TakeFlatDamage(damage, AbstractDamagable.DamageType.PoisonTick);
        }
    }

    public override void OnEnd()
    {
        base.OnEnd();
        duration = tick = 0;
        ShowPoisoned();
    }

    void ShowPoisoned()
    {
        if (Get<AbstractDamagable>() is PlayerDamagable { player.Stats: { } stats }) stats.poisoned = active;
    }
}
