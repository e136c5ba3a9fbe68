namespace Quorin.Weapons;

/// <summary>Tells the arms, and whatever moves with them, what the hook is doing.</summary>
public sealed class HookAnimatorBridge : Component
{
    public ArmsAnimator _playerArmsAnimator = null!;

    /// <summary>Further animators that follow the arms.</summary>
    public Animator[] _animators = [];

    public void Hook_ResetHookAnim()
    {
        foreach (var animator in Arms)
            if (animator.IsRunning) Rest(animator);
        foreach (var animator in _animators) Rest(animator);

        static void Rest(Animator animator)
        {
            animator.Set(PlayerAnimConstant.HookSwingHash, false);
            animator.Set(PlayerAnimConstant.HookThrowHash, false);
        }
    }

    public void HookOnChangeStateAnim(HookState state)
    {
        switch (state)
        {
            case HookState.None:
                Set(idle: true, pull: false);
                break;
            case HookState.Idle:
                Set(swing: false, isThrown: false, idle: true, pull: false);
                break;
            case HookState.PreThrow:
                Set(isThrown: true, idle: false);
                break;
            case HookState.Throw or HookState.RopePull:
                Set(swing: false, isThrown: false);
                break;
            case HookState.Die:
                Set(swing: false, isThrown: false, idle: true);
                break;
        }
    }

    public void Hook_SwingUpdateAnim(bool canThrow)
    {
        if (canThrow) Set(swing: true, isThrown: false);
        else Set(swing: false, isThrown: false, idle: true);
    }

    public void Hook_SetPullingAnim(bool isPulling) => Set(pull: isPulling);
    public void Hook_SetIdleAnim(bool isIdle) => Set(idle: isIdle);

    Animator[] Arms => [_playerArmsAnimator.firstPersonAnimator, _playerArmsAnimator.ThirdPersonAnimator];

    void Set(bool? swing = null, bool? isThrown = null, bool? idle = null, bool? pull = null)
    {
        Tell(PlayerAnimConstant.HookSwingHash, swing);
        Tell(PlayerAnimConstant.HookThrowHash, isThrown);
        Tell(PlayerAnimConstant.HookIdleHash, idle);
        Tell(PlayerAnimConstant.HookPull, pull);
    }

    void Tell(ParameterId parameter, bool? value)
    {
        if (value is not { } now) return;

        _playerArmsAnimator.firstPersonAnimator.Set(parameter, now);
        _playerArmsAnimator.ThirdPersonAnimator.Set(parameter, now);
        foreach (var animator in _animators) animator.Set(parameter, now);
    }
}
