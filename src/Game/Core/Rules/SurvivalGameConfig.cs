namespace Quorin;

public sealed class SurvivalGameConfig : GameConfig
{
    public SurvivalGameConfig()
    {
        WeatherCloudness = WeatherCloudness.Normal;
        WeatherRain = WeatherRain.Normal;
        WeatherThunder = WeatherThunder.Normal;
        WeatherSnow = WeatherSnow.Off;
        DayCycle = DayCycle.All;
        StartingResources = StartingResources.Normal;
        SharkBehavior = SharkBehavior.Normal;
        FloatingResources = FloatingResources.Normal;
        SpeedGrowing = SpeedGrowing.Normal;
        HungryThirst = true;
        DamageItemType = DamageItemType.Normal;
    }
}
