namespace Quorin.Animations;

/// <summary>On deck again: the walk goes on, and no second climb follows from the same edge.</summary>
public sealed class ClimbRaftEndStateBehavior : RaftStateMachineBehaviour
{
    protected override void OnExit(Animator animator, StateInfo state) => animator.ResetTrigger(PlayerAnimConstant.SwimingClimbRaft);
}
