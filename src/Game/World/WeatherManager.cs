namespace Quorin;

/// <summary>The world's clock and weather.</summary>
public partial class WeatherManager : SimpleSingleton<WeatherManager>
{
    /// <summary>The hour of the day, 0 to 24.</summary>
    public float cycle;
    public int days;
    public bool rain, rainy, snow;

    /// <summary>The hours between which it rains today.</summary>
    public int rainStart, rainEnd;
    public float cloudiness, rainess;
    public float hourInSeconds;
    public bool randomizeCloudiness;
    public float west, windSpeed;
    public float brTime;
    public bool thunder;
    public float timeSpawnThunder, timeSpawnLightningRaft, timeSpawnLightningShark;
    public bool lightningAttackShark;

    /// <summary>The clock stands.</summary>
    public bool pause;
    public SceneObject? sunReflections;

    public void ResetWeather() => (cycle, days, rainess, cloudiness) = (7, 0, 0.2f, 0.2f);

    /// <summary>Takes the rules of a new world.</summary>
    public void StartNewGameWith(GameConfig config) => LoadGameConfig(config, LoadWorldSaveStatus.SaveDoesntExist_CreateNew);

    public void LoadWeather(BSIWeatherStats record)
    {
        (cycle, days) = (record.cycle, record.days);
        (rain, rainy, snow) = (record.rain, record.rainy, record.snow);
        (rainStart, rainEnd) = (record.rainStart, record.raindEnd);
        (cloudiness, rainess, randomizeCloudiness) = (record.cloudiness, record.rainess, record.randomCloundines);
        (hourInSeconds, west, windSpeed, brTime) = (record.hourInSeconds, record.west, record.windSpeed, record.brTime);
        (thunder, timeSpawnThunder, lightningAttackShark) = (record.thunder, record.timeSpawnThunder, record.lightningAttackShark);
        (timeSpawnLightningRaft, timeSpawnLightningShark) = (record.timeSpawnLightningRaft, record.timeSpawnLightningShark);
    }

    /// <summary>Takes the world's rules; a new world gets weather of its own.</summary>
    public void LoadGameConfig(GameConfig config, LoadWorldSaveStatus status) { }
}
