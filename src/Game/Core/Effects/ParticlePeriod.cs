using System.Collections;

namespace Quorin;

/// <summary>Restarts everything on its object once a period.</summary>
public sealed class ParticlePeriod : Component
{
    public bool ParticleActiveNow;

    /// <summary>Seconds; 0 takes the length of the object's own particles.</summary>
    public float PeriodTime;

    protected override void OnStarted()
    {
        if (PeriodTime == 0) PeriodTime = Get<Particles>()?.Style.Seconds ?? 1;
    }

    protected override void OnFrame()
    {
        if (!ParticleActiveNow) Run(ReStartParticle(PeriodTime));
    }

    // Switching the object off ends its routines, this one too.
    protected override void OnDisabled() => ParticleActiveNow = false;

    IEnumerator ReStartParticle(float seconds)
    {
        ParticleActiveNow = true;
        yield return Wait.Seconds(seconds);
        Object.Active = false;
        Object.Active = true;
    }
}
