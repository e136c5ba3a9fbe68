namespace Quorin;

public sealed class CreativeGameConfig : GameConfig
{
    public CreativeGameConfig()
    {
        WeatherCloudness = WeatherCloudness.Normal;
        WeatherRain = WeatherRain.Normal;
        WeatherThunder = WeatherThunder.Normal;
        WeatherSnow = WeatherSnow.Off;
        DayCycle = DayCycle.All;
        StartingResources = StartingResources.Infinity;
        SharkBehavior = SharkBehavior.Harmless;
        SpeedGrowing = SpeedGrowing.Instantly;
        UnlockAllLevels = true;
        IsCreativeMode = true;
    }
}
