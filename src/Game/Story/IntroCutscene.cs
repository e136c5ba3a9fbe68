namespace Quorin;

/// <summary>The player wakes up on the raft.</summary>
public class IntroCutscene : Component
{
    Action? onEnding;

    public void Play(Action beforePlayAction, Action onEndingAction)
    {
        onEnding = onEndingAction;
        beforePlayAction();
        OnTimelineEnd();
    }

    void OnTimelineEnd()
    {
        var ending = onEnding;
        onEnding = null;
        ending?.Invoke();
    }
}
