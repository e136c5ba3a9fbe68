namespace Quorin.UI.Cutscene;

/// <summary>A moment of the film that waits for the player.</summary>
public abstract class BaseQTE : Component
{
    public bool canCameraRotate = true, enableCrosshair = true;

    /// <summary>Where the film goes on afterwards; null where it stands.</summary>
    public float? jumpingTime;

    /// <summary>The eye glides there before the jump.</summary>
    public SceneObject? interpolateCameraTo;
    public float durationInterpolate = 1;

    protected static IntroCutsceneManager Film => IntroCutsceneManager.Instance;
    protected static Timeline Timeline => Film.cutsceneTimeline;

    [EventMark]
    public virtual void Begin()
    {
        if (canCameraRotate) Film.CameraFreeLook.Init(true);
        Film.lookMobile?.Active = canCameraRotate;
        Film.crosshair.Active = enableCrosshair;
        Object.Active = true;
    }

    public virtual void End()
    {
        if (interpolateCameraTo is { } goal) GlideTo(goal);
        else
        {
            if (jumpingTime is { } second) Timeline.Jump(second);
            if (canCameraRotate) Film.CameraFreeLook.Return();
        }
        Withdraw();
    }

    /// <summary>Takes its signs off the screen. The film is not told.</summary>
    public virtual void Withdraw()
    {
        Film.lookMobile?.Active = false;
        Film.crosshair.Active = false;
        Object.Active = false;
    }

    /// <summary>The film stands still, and goes on from where the eye has arrived.</summary>
    void GlideTo(SceneObject goal)
    {
        var eye = Film.CameraFreeLook.Object;
        var place = eye.LocalPosition;
        Film.CameraFreeLook.Init(false);
        Timeline.Pause();
        Tween.Sequence(Film).Append(Tween.Move(eye, goal.Position, durationInterpolate)).Join(Tween.Turn(eye, goal.Rotation, durationInterpolate)).OnComplete(() =>
        {
            Timeline.Jump(jumpingTime ?? Timeline.Time);
            (eye.LocalAngles, eye.LocalPosition) = (CameraFreeLook.Rest, place);
            Timeline.Evaluate();
            Timeline.Play();
        });
    }
}
