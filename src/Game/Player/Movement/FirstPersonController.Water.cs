namespace Quorin;

public sealed partial class FirstPersonController
{
    const float SecondsToDry = 0.5f;
    const float StepForward = 0.3f;

    /// <summary>Where somebody who climbs out of the water is put.</summary>
    const float DeckHeight = 2;

    /// <summary>Who slides in slowly makes no splash.</summary>
    const float SplashSpeed = 2.5f;

    /// <summary>Whoever still swims on when he is out would walk off the other side of a small raft.</summary>
    const float SecondsToLetGo = 1;

    float timerStopSwiming, timerLetGo;

    public void StopSwimming()
    {
        if (!PlayerOwner.IsLocal) return;

        onRaft = true;
        if (PlayerOwner.CurrentState != PlayerState.Swimming) return;

        PlayerOwner.armsAnimator.SetSwimmingAnim(false);
        PlayerOwner.CurrentState = PlayerState.Stay;
    }

    public void StartSwimming()
    {
        if (!PlayerOwner.IsLocal) return;

        onRaft = false;
        timerStopSwiming = 0;
        if (m_MoveDir.Y < -SplashSpeed) ParticleManager.Instance?.SpawnSplashWater(Object.Position with { Y = SeaColliders.Surface });
        PlayerOwner.armsAnimator.SetSwimmingAnim(true);
        PlayerOwner.CurrentState = PlayerState.Swimming;
    }

    protected override void OnTriggerEnter(Collider other)
    {
        if (other.Object.Tag == "Water/SwminingZone") StartSwimming();
        else if (other.Object.Tag == "Player/Respawn")
        {
            WarpToPosition(Player.INIT_SPAWN_POSITION + Object.Forward * StepForward);
            StopSwimming();
        }
    }

    protected override void OnTriggerExit(Collider other)
    {
        if (other.Object.Tag == "Water/SwminingZone") timerStopSwiming = SecondsToDry;
    }

    protected override void OnTriggerStay(Collider other)
    {
        if (other.Object.Tag != "CharBlocker" || onRaft || isFlyMode || !IsOwn) return;

        WarpToPosition(Object.Position with { Y = DeckHeight } + Object.Forward * StepForward);
        StopSwimming();
        timerLetGo = SecondsToLetGo;
        PlayerOwner.armsAnimator.StartClimbingAnim();
    }

    void AdvanceSwimming()
    {
        if (timerStopSwiming <= 0 || IsBlocked) return;

        timerStopSwiming -= Time.Delta;
        if (timerStopSwiming > 0) return;

        timerStopSwiming = 0;
        StopSwimming();
    }
}
