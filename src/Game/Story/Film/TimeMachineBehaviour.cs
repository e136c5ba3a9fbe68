using Quorin.UI.Cutscene;

namespace Quorin;

/// <summary>One clip of a film that is running.</summary>
public sealed class TimeMachineBehaviour(TimeMachineClip clip)
{
    public enum TimeMachineAction { Marker, JumpToTime, JumpToMarker, Pause }
    public enum Condition { Always, Never, Custom }
    public enum CutsceneCondition { WaitWhile, WaitUntil }

    public TimeMachineClip Clip => clip;

    /// <summary>It has paused the film, which it does once.</summary>
    public bool clipExecuted;

    public bool ConditionMet() => clip.condition switch
    {
        Condition.Always => true,
        Condition.Custom => IntroCutsceneManager.Instance.currentStage == clip.cutsceneStage == (clip.cutsceneCondition == CutsceneCondition.WaitWhile),
        _ => false,
    };
}
