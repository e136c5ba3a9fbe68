namespace Quorin.AI.Transport;

/// <summary>Sends the iceberg again and again while it is Christmas.</summary>
public sealed class IcebergShedule : Component
{
    public float timeSpawn = 300;
    public bool timeSpawnedSetup, timerSpawnStarted, spawned;
    public float timerSpawn;

    public void OnUpdate(float deltaTime)
    {
        if (!TransportManager.IsAtSea || ChristmasManager.Instance is not { IsActiveEvent: true } || !GameManager.IsWorldWatched) return;

        if (!timeSpawnedSetup) SetSpawnTraderAfter(timeSpawn);
        else if (timerSpawnStarted) CountDown(deltaTime);
    }

    public void ResetSpawned() => spawned = false;
    public void SetSpawnTraderAfter(float spawnedTime) => (timerSpawn, timeSpawnedSetup, timerSpawnStarted) = (spawnedTime, true, true);

    void CountDown(float deltaTime)
    {
        if (timerSpawn > 0) timerSpawn -= deltaTime;
        if (timerSpawn > 0) return;

        (timerSpawnStarted, timerSpawn) = (false, 0);
        if (spawned || TransportManager.Instance.GetTransport(TransportType.Iceberg) is not { } iceberg) return;

        spawned = true;
        iceberg.StartMovement(() => (timerSpawn, timeSpawnedSetup, timerSpawnStarted, spawned) = (0, false, false, false));
    }
}
