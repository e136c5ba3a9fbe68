namespace Quorin.UI;

/// <summary>The time of day, read off a clock.</summary>
public sealed class CycleTimeUI : FadingTextUI
{
    const float HideDelay = 5;

    public void Show()
    {
        if (WeatherManager.Instance is { } weather) Show(MyUtils.ConvertToShortTime(weather.cycle), HideDelay);
    }
}
