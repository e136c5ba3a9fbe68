namespace Quorin;

/// <summary>The hands of a clock on the wall.</summary>
public sealed class Clock : Component
{
    [Wired] public SceneObject hoursArrow = null!, minutesArrow = null!;

    int minuteShown = -1;

    protected override void OnFrame()
    {
        if (WeatherManager.Instance is not { Pause: false } weather) return;

        var minute = (int)(weather.cycle * 60);
        if (minute == minuteShown) return;

        minuteShown = minute;
        Turn(hoursArrow, minute / 60 / 12f);
        Turn(minutesArrow, minute % 60 / 60f);
    }

    static void Turn(SceneObject hand, float turns) => hand.LocalAngles = new(turns * 360, 0, 0);
}
