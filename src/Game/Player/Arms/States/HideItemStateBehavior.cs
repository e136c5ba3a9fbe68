namespace Quorin.Animations;

/// <summary>Puts a tool away when its pose ends.</summary>
public sealed class HideItemStateBehavior(ItemType itemType) : RaftStateMachineBehaviour
{
    protected override void OnEnter(Animator animator, StateInfo state)
    {
        if (itemType == ItemType.Compas) GetPlayerOwner(animator)?.compas.OnPreDeactivate();
    }

    protected override void OnExit(Animator animator, StateInfo state)
    {
        if (GetPlayerOwner(animator)?.armsAnimator is { } arms && arms.IsSelfAnimator(animator)) arms.HideItem((int)itemType, animator);
    }
}
