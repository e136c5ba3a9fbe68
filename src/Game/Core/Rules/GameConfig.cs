namespace Quorin;

/// <summary>The rules of one world. Its fields, in their order, are part of the world file's format.</summary>
public class GameConfig
{
    public WeatherCloudness WeatherCloudness;
    public WeatherRain WeatherRain;
    public WeatherThunder WeatherThunder;
    public WeatherSnow WeatherSnow;
    public DayCycle DayCycle;
    public StartingResources StartingResources;
    public SharkBehavior SharkBehavior;
    public FloatingResources FloatingResources;
    public SpeedGrowing SpeedGrowing;
    public bool HungryThirst;
    public bool UnlockAllLevels;
    public DamageItemType DamageItemType;
    public bool FriendlyFire;
    public bool IsCreativeMode;

    public GameConfig() { }

    public GameConfig(GameConfig newGameConfig)
    {
        foreach (var rule in Rules) rule.SetValue(this, rule.GetValue(newGameConfig));
    }

    static readonly System.Reflection.FieldInfo[] Rules = typeof(GameConfig).GetFields();

    public override string ToString() => string.Join("\r\n", Rules.Select(rule => $"{rule.Name} : {rule.GetValue(this)}"));
}
