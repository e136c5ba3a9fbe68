using Quorin.UI.Cutscene;

namespace Quorin;

/// <summary>A stretch of a film where it may stand still or go to another second.</summary>
public sealed record TimeMachineClip(float Start, float End, TimeMachineBehaviour.TimeMachineAction action)
{
    public TimeMachineBehaviour.Condition condition;
    public TimeMachineBehaviour.CutsceneCondition cutsceneCondition;
    public CutsceneStage cutsceneStage;
    public string markerToJumpTo = "", markerLabel = "";
    public float timeToJumpTo;
}
