namespace Quorin.Animations;

/// <summary>On deck again.</summary>
public sealed class ClimbRaftEndStateBehavior : RaftStateMachineBehaviour
{
    protected override void OnExit(Animator animator, StateInfo state)
    {
        animator.ResetTrigger(PlayerAnimConstant.SwimingClimbRaft);
        animator.Set(PlayerAnimConstant.Swiming, false);
        GetPlayerOwner(animator)?.CurrentState = PlayerState.Stay;
    }
}
