namespace Quorin.UI.Cutscene;

/// <summary>The film before a new game.</summary>
public sealed class IntroCutsceneManager : SimpleSingleton<IntroCutsceneManager>
{
    const string Preference = "FromCutscene";

    public CutsceneStage currentStage;
    public CameraFreeLook CameraFreeLook = null!;
    public Timeline cutsceneTimeline = null!;
    public SceneObject crosshair = null!;

    /// <summary>Only fingers need an area to look around with.</summary>
    public SceneObject? lookMobile;

    bool isOver;

    /// <summary>The next survival scene begins with the intro. It outlives a crash in between.</summary>
    public static bool FromCutscene
    {
        get => Storage.Preferences.GetInt(Preference) == 1;
        set
        {
            Storage.Preferences.SetInt(Preference, value ? 1 : 0);
            // After a crash a game that has long begun must not begin again.
            z_SaveStore.Attempt(Storage.Preferences.Flush);
        }
    }

    public void OnEndCutscene()
    {
        if (isOver) return;

        isOver = true;
        SceneController.Instance?.LoadSurvivalFromCutScene();
    }

    protected override void OnStarted()
    {
        InputController.Instance?.OnChangeGameState(GameState.InGameCutscene);
        // The film is led by the keys of play: jump, use, look and menu.
        foreach (var category in (ReadOnlySpan<int>)[ControlTable.Play, ControlTable.General]) Input.Player.Switch(category, true);
        crosshair.Active = false;
        cutsceneTimeline.Ended += OnEndCutscene;
        cutsceneTimeline.Play();
    }

    protected override void OnFrame() => Input.CursorLocked = !TouchControls.AreWanted;
    protected override void OnDestroyed() => Input.CursorLocked = false;
}
