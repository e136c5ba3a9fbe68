using System.Collections;

namespace Quorin;

/// <summary>The film before a new game.</summary>
public class IntroCutsceneManager : SimpleSingleton<IntroCutsceneManager>
{
    const string Preference = "FromCutscene";

    /// <summary>The loading screen must be gone before the next one comes.</summary>
    const float ShortestFilm = 1;

    public Timeline? cutsceneTimeline;
    public float filmSeconds;

    /// <summary>The view glides to its last place during the film.</summary>
    public SceneObject? eye;
    public Vector3 eyeAtEnd;
    public Action? title;

    bool isOver;

    /// <summary>The next survival scene begins with the intro. It outlives a crash in between.</summary>
    public static bool FromCutscene
    {
        get => Storage.Preferences.GetInt(Preference) == 1;
        set
        {
            Storage.Preferences.SetInt(Preference, value ? 1 : 0);
            // After a crash a game that has long begun must not begin again.
            Storage.Preferences.Flush();
        }
    }

    static bool WantsToSkip => Input.Down(Key.Escape) || Input.Down(Key.Space) || Input.Down(Key.Enter) || Input.Down(MouseButton.Left)
        || Input.Player.Down(ActionIds.Back) || Input.Player.Down(ActionIds.Submit);

    public void OnEndCutscene()
    {
        if (isOver) return;

        isOver = true;
        SceneController.Instance.LoadSurvivalFromCutScene();
    }

    protected override void OnStarted()
    {
        InputController.Instance?.OnChangeGameState(GameState.InGameCutscene);
        if (eye is not null) Tween.Move(eye, eyeAtEnd, filmSeconds + 1);
        title?.Invoke();
        Run(Film());
    }

    IEnumerator Film()
    {
        yield return Wait.RealSeconds(ShortestFilm);
        var end = Time.Now + filmSeconds - ShortestFilm;
        yield return Wait.Until(() => Time.Now >= end || WantsToSkip);
        OnEndCutscene();
    }
}
