using System.Collections;

namespace Quorin;

/// <summary>How an island sounds as long as one is there: birds by day, crickets by night. At Christmas it is quiet.</summary>
public sealed class IslandEmbient : Component
{
    const float Morning = 6, Evening = 18.5f;

    public string[] eventsRef = [], nightEventsRef = [];

    bool isQuitting;
    string? playing;

    protected override void OnStarted() => Run(Begin());
    protected override void OnQuit() => isQuitting = true;

    protected override void OnDestroyed()
    {
        if (!isQuitting && playing is not null) AudioManager.Instance?.Stop(playing, AudioManager.FadeOut);
    }

    IEnumerator Begin()
    {
        yield return Wait.Until(static () => IslandManager.Instance.CurrentIslandData.IsAlive());
        if (IslandManager.Instance.CurrentIslandData!.islandType == IslandRouteListData.IslandType.ChristmasIsland1) yield break;

        while (true)
        {
            if (playing is not null) AudioManager.Instance.Stop(playing, AudioManager.FadeOut);
            AudioManager.Instance.Play(playing = (IsNight ? nightEventsRef : eventsRef).GetRandom());
            var before = IsNight;
            yield return Wait.Until(() => IsNight != before);
        }
    }

    static bool IsNight => WeatherManager.Instance is { cycle: < Morning or > Evening };
}
