namespace Quorin.UI.Cutscene;

/// <summary>Holding the key for the menu ends the film.</summary>
public sealed class SkipCutscene : Component
{
    const float speedIncresed = 0.25f, speedDecreased = 0.25f, Pale = 0.45f;

    /// <summary>From then on it no longer begins.</summary>
    public float disableAfterTime = 3.5f;

    /// <summary>It is told plainly at the beginning and whenever somebody tries; in between it stays pale.</summary>
    public float hintSeconds = 6;

    public required Image skipSlider;
    public required FadeGroup look;

    float progress;
    bool isActive = true;

    protected override void OnFrame()
    {
        if (!isActive) return;

        var time = IntroCutsceneManager.Instance.cutsceneTimeline.Time;
        if (time > disableAfterTime && progress <= 0)
        {
            Object.Active = false;
            return;
        }
        var isHeld = InputController.Instance?.Input is { escape: true };
        progress = Math.Clamp(progress + (isHeld ? speedIncresed : -speedDecreased) * Time.Delta, 0, 1);
        skipSlider.Fill = progress;
        var wanted = time < hintSeconds || progress > 0 ? 1 : Pale;
        look.Alpha += Math.Clamp(wanted - look.Alpha, -Time.Delta * 2, Time.Delta * 4);
        if (progress < 1) return;

        isActive = false;
        IntroCutsceneManager.Instance.OnEndCutscene();
    }
}
