namespace Quorin;

// What the day will bring. One stretch of hours serves rain, thunder and snow; a later plan may overrule an earlier one.
public partial class WeatherManager
{
    static Random Chance => Random.Shared;
    static bool IsTutor => TutorialManager.Instance is { IsTutor: true };

    public void ResetWeather()
    {
        cycle = 7;
        DaysLive = 0;
        rainess = cloudiness = Dry;
    }

    /// <summary>Takes the rules of a new world.</summary>
    public void StartNewGameWith(GameConfig config)
    {
        TakeRules(config);
        PlanAll();
    }

    /// <summary>Takes the world's rules; a new world gets weather of its own.</summary>
    public void LoadGameConfig(GameConfig config, LoadWorldSaveStatus status)
    {
        TakeRules(config);
        if (status is LoadWorldSaveStatus.SaveDoesntExist_CreateNew or LoadWorldSaveStatus.DamagableSave_CreateNew) PlanAll();
    }

    public void ResetProgress()
    {
        DaysLive = 0;
        cycle = 7;
        PlanRain();
        PlanClouds();
        PlanThunder();
        PlanSnow();
    }

    public void LoadWeather(BSIWeatherStats record)
    {
        cycle = record.cycle;
        DaysLive = record.days;
        (rain, rainy, snow, thunder) = (record.rain, false, record.snow, record.thunder);
        (rainStart, rainEnd) = (record.rainStart, record.raindEnd);
        (cloudiness, rainess, randomizeCloudiness) = (record.cloudiness, record.rainess, record.randomCloundines);
        (hourInSeconds, west, windSpeed, brTime) = (record.hourInSeconds, record.west, record.windSpeed, record.brTime);
        Storms.Load(record);
        if (cycle == rainStart) return;

        // Nobody comes back into the middle of a storm.
        rainess = Dry;
        thunder = rain = snow = false;
        StopFarClouds();
    }

    void TakeRules(GameConfig config)
    {
        dayCycle = config.DayCycle;
        weatherCloudness = config.WeatherCloudness;
        weatherRain = config.WeatherRain;
        weatherThunder = config.WeatherThunder;
        weatherSnow = config.WeatherSnow;
    }

    void PlanAll()
    {
        PlanClouds();
        PlanRain();
        PlanThunder();
        PlanSnow();
    }

    void PlanClouds()
    {
        if (weatherCloudness == WeatherCloudness.None) return;

        var (from, to) = weatherCloudness switch
        {
            WeatherCloudness.OnlyRainy => (0.7f, 0.9f),
            WeatherCloudness.MoreSunny => Chance.Unit() <= 0.1f ? (0.2f, 0.9f) : (0, 0.2f),
            WeatherCloudness.Normal => Chance.Unit() <= 0.15f ? (0.2f, 0.9f) : (0, 0.2f),
            WeatherCloudness.MoreRainy => Chance.Unit() > 0.1f ? (0.2f, 0.9f) : (0, 0.2f),
            _ => (0, 0.2f),
        };
        nextCloudiness = Chance.Range(from, to);
    }

    void PlanRain()
    {
        switch (weatherRain)
        {
            case WeatherRain.Always:
                rain = true;
                LastAllDay();
                return;
            case WeatherRain.Often:
                rain = Chance.Unit() < 0.75f;
                break;
            case WeatherRain.Normal:
                rain = days > 2 && Chance.Unit() < 0.6f && !IsTutor;
                break;
            case WeatherRain.Rare:
                rain = Chance.Unit() < 0.2f;
                break;
            default:
                return;
        }
        if (rain) DrawHours();
    }

    void PlanThunder()
    {
        Storms.Begin();
        switch (weatherThunder)
        {
            case WeatherThunder.Always:
                snow = rain = false;
                thunder = true;
                nextCloudiness = Pouring;
                LastAllDay();
                break;
            case WeatherThunder.Normal when !rain:
                thunder = days > 1 && Chance.Unit() < 0.1f && Player.HasInstance && Player.Instance.Stats.lvl > 3 && !IsTutor;
                if (!thunder) break;
                DrawHours();
                nextCloudiness = Pouring;
                break;
            case WeatherThunder.Off:
                thunder = false;
                break;
        }
    }

    void PlanSnow()
    {
        switch (weatherSnow)
        {
            case WeatherSnow.Always:
                snow = true;
                thunder = rain = false;
                Thunderstorm.Silence();
                LastAllDay();
                break;
            case WeatherSnow.Normal when rain:
                break;
            case WeatherSnow.Normal:
                snow = days > 2 && Chance.Unit() < 0.6f && ChristmasManager.Instance is { IsActiveEvent: true };
                if (snow) DrawHours();
                break;
            default:
                snow = false;
                break;
        }
    }

    void DrawHours()
    {
        rainStart = Chance.BetweenInclusive(3, 18);
        rainEnd = Chance.BetweenInclusive(rainStart + 2, 22);
    }

    void LastAllDay()
    {
        rainess = Pouring;
        (rainStart, rainEnd) = (0, 24);
    }
}
