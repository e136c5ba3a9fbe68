using System.Collections;

namespace Quorin;

// How rain, thunder and snow come and go.
public partial class WeatherManager
{
    // Rain grows and fades alike at every frame rate.
    const float SecondsBetweenSteps = 0.1f, Step = 1 / 90f;

    readonly Wait betweenSteps = Wait.Seconds(SecondsBetweenSteps);
    Routine? transition;

    /// <summary>Distant storm clouds.</summary>
    public Particles? farClouds;

    public void RainStartEditor()
    {
        rain = rainy = true;
        LastFromNow();
        Begin(RainStart());
    }

    public void RainEndEditor() => Begin(RainEnd());

    public void ThunderStartEditor()
    {
        Storms.Begin();
        thunder = rainy = true;
        LastFromNow();
        Begin(RainStart());
    }

    public void ThunderEndEditor()
    {
        rain = rainy = false;
        Begin(RainEnd());
        if (thunder) CalmThunder();
    }

    public void SnowStartEditor()
    {
        snow = rainy = true;
        LastFromNow();
        Begin(RainStart());
    }

    public void SnowEndEditor()
    {
        snow = rainy = false;
        Begin(RainEnd());
    }

    /// <summary>Whoever slept through the rain wakes up to a dry morning.</summary>
    public void UpdateWeatherAfterWakeUp()
    {
        if (cycle >= rainStart && cycle <= rainEnd) return;

        rainy = thunder = rain = snow = false;
        Begin(RainEnd());
    }

    void LastFromNow()
    {
        rainStart = (int)MathF.Ceiling(cycle);
        rainEnd = Chance.BetweenInclusive(rainStart + 2, Math.Max(rainStart + 2, 22));
    }

    void StartSpell()
    {
        if (rainy) return;

        if (weatherThunder == WeatherThunder.Always && !thunder)
        {
            Storms.Begin();
            thunder = true;
            cloudiness = Pouring;
            StartAtOnce();
            if (farClouds is { IsPlaying: false }) farClouds.Play();
        }
        else if (weatherRain == WeatherRain.Always && !rain)
        {
            rain = true;
            StartAtOnce();
        }
        else if (weatherSnow == WeatherSnow.Always && !rain)
        {
            snow = true;
            StartAtOnce();
        }
        else if (cycle >= rainStart && cycle < rainEnd) StartPlanned();
    }

    void StartAtOnce()
    {
        rainy = true;
        rainess = Pouring;
        UpdateRainEffect();
    }

    void StartPlanned()
    {
        bool mayStart;
        if (rain) mayStart = weatherRain is WeatherRain.Always or WeatherRain.Often or WeatherRain.Rare || weatherRain == WeatherRain.Normal && days >= 3;
        else if (thunder)
        {
            Storms.Begin();
            mayStart = weatherThunder is WeatherThunder.Always or WeatherThunder.Normal;
        }
        else mayStart = snow && weatherSnow is WeatherSnow.Always or WeatherSnow.Normal;
        if (!mayStart) return;

        rainy = true;
        Begin(RainStart());
    }

    void EndSpell()
    {
        if (!rainy || cycle < rainEnd) return;

        rain = rainy = false;
        Begin(RainEnd());
        if (thunder) CalmThunder();
    }

    void CalmThunder()
    {
        nextCloudiness = Dry;
        thunder = false;
        Thunderstorm.Silence();
    }

    void Begin(IEnumerator next)
    {
        Stop(transition);
        transition = Run(next);
    }

    IEnumerator RainStart()
    {
        TellOthers(nameof(RPC_RainStart), rainess, rain, thunder, snow);
        while (rainess < Pouring && (rain || thunder || snow))
        {
            if (hasWeather) rainess = rainess.Towards(Pouring, Step);
            if (rainess > HardRain)
            {
                if (thunder && farClouds is { IsPlaying: false }) farClouds.Play();
                UpdateRainEffect();
            }
            yield return betweenSteps;
            while (Pause) yield return null;
        }
    }

    IEnumerator RainEnd()
    {
        TellOthers(nameof(RPC_RainEnd), rainess, thunder, snow);
        while (rainess > Dry)
        {
            if (hasWeather) rainess = rainess.Towards(Dry, Step);
            if (rainess > HardRain) UpdateRainEffect();
            else
            {
                snow = false;
                StopFarClouds();
            }
            yield return betweenSteps;
            while (Pause) yield return null;
        }
    }

    void StopFarClouds()
    {
        if (farClouds is not { IsPlaying: true }) return;

        Thunderstorm.Silence();
        farClouds.Stop();
    }
}
