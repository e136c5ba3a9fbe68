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
}
