namespace Quorin;

public sealed partial class Player
{
    public float MaxBlockActiveTime = 2, CooldownBlockTime = 3;
    float BlockActiveTimer, CooldownBlockTimer;
    bool IsCooldownBlockActivated;

    public float BlockCooldownPercent => CooldownBlockTimer / CooldownBlockTime;
    public bool CanUseBlock => !IsCooldownBlockActivated;

    /// <summary>The player holds a weapon in the way of blows.</summary>
    public bool IsBlockDamage
    {
        get;
        set
        {
            field = value;
            armsAnimator.SetBlockedAnim(value);
        }
    }

    /// <summary>Both timers always stand at the same share: what was blocked must be rested.</summary>
    void AdvanceBlock(float seconds)
    {
        if (IsBlockDamage && !IsCooldownBlockActivated)
        {
            BlockActiveTimer += seconds;
            CooldownBlockTimer = BlockActiveTimer / MaxBlockActiveTime * CooldownBlockTime;
            if (BlockActiveTimer < MaxBlockActiveTime) return;

            IsCooldownBlockActivated = true;
            IsBlockDamage = false;
            return;
        }
        CooldownBlockTimer = MathF.Max(0, CooldownBlockTimer - seconds);
        BlockActiveTimer = CooldownBlockTimer / CooldownBlockTime * MaxBlockActiveTime;
        if (CooldownBlockTimer <= 0) IsCooldownBlockActivated = false;
    }
}
