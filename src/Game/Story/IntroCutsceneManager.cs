using System.Collections;

namespace Quorin;

/// <summary>The film before a new game.</summary>
public partial class IntroCutsceneManager : SimpleSingleton<IntroCutsceneManager>
{
    const string Preference = "FromCutscene";

    /// <summary>The loading screen must be gone before the next one comes.</summary>
    const float ShortestFilm = 1;

    public Timeline? cutsceneTimeline;

    /// <summary>The next survival scene begins with the intro. It outlives a crash in between.</summary>
    public static bool FromCutscene
    {
        get => Storage.Preferences.GetInt(Preference) == 1;
        set => Storage.Preferences.SetInt(Preference, value ? 1 : 0);
    }

    public void OnEndCutscene() => SceneController.Instance.LoadSurvivalFromCutScene();

    protected override void OnStarted()
    {
        InputController.Instance?.OnChangeGameState(GameState.InGameCutscene);
        Run(Film());
    }

    IEnumerator Film()
    {
        yield return Wait.RealSeconds(Math.Max(ShortestFilm, cutsceneTimeline?.Length ?? 0));
        OnEndCutscene();
    }
}
