namespace Quorin;

/// <summary>Works while a fire burns in it. It stands still while the game does, and rain puts it out unless there is a roof.</summary>
public abstract class FireStation : Component
{
    const float SecondsBetweenRoofTests = 1.5f, RoofReach = 5;
    const string Hiss = "event:/Environment/env_pshhh";

    /// <summary>It burned in the last frame.</summary>
    public bool lastFrameFired;

    readonly RayHit[] roofHits = new RayHit[4];
    float roofCheckTimer;
    bool hasRoof, isSilenced;

    protected abstract bool IsBurning { get; }

    /// <summary>Seconds.</summary>
    protected abstract float FireLeft { get; set; }
    protected abstract string WorkSound { get; }
    protected virtual bool NeedsRoof => true;
    protected virtual bool IsClockRunning => true;

    public abstract void UpdateView();

    protected static void Save(Action<SaveLoadManager> refresh)
    {
        if (SaveLoadManager.Instance.OrNull() is { } saves) refresh(saves);
    }

    protected virtual bool HasRoof() => IsCovered(Object.Position);

    protected bool IsCovered(Vector3 place)
    {
        var count = Physics.Rays(place, Vector3.UnitY, RoofReach, LayerManager.Instance.raftLayerMask, roofHits);
        foreach (ref readonly var hit in roofHits.AsSpan(0, count))
            if (!hit.Object.IsWithin(Object)) return true;
        return false;
    }

    protected void CheckHasRoof()
    {
        if (!NeedsRoof || !LayerManager.HasInstance) return;

        roofCheckTimer = SecondsBetweenRoofTests;
        hasRoof = HasRoof();
    }

    protected virtual void OnLit() { }

    /// <summary>Nobody tends a fire asleep: it is down to its last second when he wakes.</summary>
    protected virtual void BurnDownOvernight() => FireLeft = 1;

    protected abstract void OnBurning(float seconds, bool isRainedOut);
    protected abstract void OnWentOut();

    /// <summary>The fire is out, for whatever reason.</summary>
    protected void PutOut()
    {
        lastFrameFired = false;
        AudioManager.Instance.OrNull()?.Stop(Object, WorkSound, AudioManager.FadeOut);
        AudioManager.Instance.OrNull()?.Play(Object, Hiss);
    }

    protected void OnWorkSound() => AudioManager.Instance.OrNull()?.Play(Object, WorkSound);

    protected override void OnFrame()
    {
        if (GameManager.Instance is not { } game) return;

        Silence(!game.InGame);
        if (!game.InGame) return;

        var isRaining = NeedsRoof && WeatherManager.Instance is { } weather && weather.HasRain();
        if (isRaining && (roofCheckTimer -= Time.Delta) <= 0) CheckHasRoof();
        if (!IsClockRunning) return;

        if (IsBurning) Burn(isRaining && !hasRoof);
        else if (lastFrameFired)
        {
            PutOut();
            OnWentOut();
        }
    }

    protected override void OnDisabled()
    {
        if (AudioManager.HasInstance) AudioManager.Instance.StopAll(Object, AudioManager.Immediately);
    }

    void Burn(bool isRainedOut)
    {
        if (!lastFrameFired)
        {
            lastFrameFired = true;
            OnLit();
            OnWorkSound();
        }
        if (Player.HasInstance && Player.Instance.IsSleeping) BurnDownOvernight();
        if (isRainedOut)
        {
            TopMessagingInfoController.Instance.OrNull()?.OnRainExtinguishedFire();
            FireLeft = 0;
        }
        FireLeft -= Time.Delta;
        OnBurning(Time.Delta, isRainedOut);
    }

    void Silence(bool silent)
    {
        if (silent == isSilenced) return;

        isSilenced = silent;
        AudioManager.Instance.OrNull()?.SetPausedAll(Object, silent);
    }
}
