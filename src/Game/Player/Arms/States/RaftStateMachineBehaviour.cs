namespace Quorin.Animations;

/// <summary>A behaviour of the arms or the body, which finds the player they belong to.</summary>
public abstract class RaftStateMachineBehaviour : StateBehaviour
{
    Player? playerOwner;

    protected Player? GetPlayerOwner(Animator animator) => playerOwner ??=
        animator.Object.InParents<Player>() ?? animator.Get<ArmsAnimator>()?.PlayerOwner ?? animator.Get<CustomizationPlayer>()?.PlayerOwner;
}
