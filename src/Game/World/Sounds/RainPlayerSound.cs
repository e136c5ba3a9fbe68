namespace Quorin;

/// <summary>Wind and rain, as strong as the weather.</summary>
public sealed class RainPlayerSound : LastingSound
{
    const float Silent = 1;

    public int StartingWind = 1;

    public void UpdateSounds(float currentRainess) => WeatherManager.Instance.rainess = currentRainess;

    protected override Sound Begin() => AudioManager.Instance.Play("event:/Ambience/emb_weather");

    protected override void OnFrame()
    {
        if (WeatherManager.Instance is not { } weather || Playing is null) return;

        if (!weather.snow) Playing.Set("wt_WIND", StartingWind + MathF.Max(0, weather.rainess - 0.5f) / 0.4f * 5);
        Playing.Set("wt_RAIN", weather.snow || weather.rainess < 0.7f ? Silent : Silent + (weather.rainess - 0.7f) / 0.2f * 7.5f);
    }
}
