namespace Quorin;

/// <summary>Opens the slot on an island: its players and its records, without building the raft.</summary>
public sealed class IslandSceneStarter : Component
{
    /// <summary>From a beach one wades until the water reaches the chest.</summary>
    const float Wading = 0.8f;

    // Before anybody starts, for many ask where they are.
    protected override void OnCreated()
    {
        GameManager.Instance.IsIsland = true;
        SaveLoadManager.Instance.CreateEnvironmentAtStart = false;
        Scene.Find<WaterMover>()?.Object.Child("Swimming")?.Position -= new Vector3(0, Wading, 0);
    }

    protected override void OnStarted()
    {
        SaveLoadManager.Instance.Init();
        if (Net.HasAuthority) KeepTime();
    }

    /// <summary>Days go on here as they do on the raft; a midnight on the island must not count from nothing.</summary>
    static void KeepTime()
    {
        var (saves, weather) = (SaveLoadManager.Instance, WeatherManager.Instance);
        if (saves.SavingData.weatherStats is { } record) weather.LoadWeather(record);
        weather.LoadGameConfig(saves.GameConfig, LoadWorldSaveStatus.LoadingSuccessfull);
    }
}
