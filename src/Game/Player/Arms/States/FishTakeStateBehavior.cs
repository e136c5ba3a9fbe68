namespace Quorin.Animations;

/// <summary>The catch is in the hand while it is looked at.</summary>
public sealed class FishTakeStateBehavior : RaftStateMachineBehaviour
{
    protected override void OnEnter(Animator animator, StateInfo state) => GetPlayerOwner(animator)?.armsAnimator.StartTakeFishAnim();
    protected override void OnExit(Animator animator, StateInfo state) => GetPlayerOwner(animator)?.armsAnimator.EndTakeFishAnim();
}
