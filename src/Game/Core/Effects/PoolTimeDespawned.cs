namespace Quorin;

/// <summary>Returns its object to the pool some time after it was handed out.</summary>
public sealed class PoolTimeDespawned : Component, IPooled
{
    public float LifeSeconds = 5;
    public bool StartTimerOnSpawn = true;

    float time;
    bool timerStarted;

    public void OnTaken() => ArmOrSpawn();
    public void OnReturned() => timerStarted = false;

    protected override void OnCreated() => ArmOrSpawn();

    protected override void OnFrame()
    {
        if (!timerStarted || (time -= Time.Delta) > 0) return;

        timerStarted = false;
        Pool.Return(Object);
    }

    void ArmOrSpawn()
    {
        if (StartTimerOnSpawn) (timerStarted, time) = (true, LifeSeconds);
    }
}
