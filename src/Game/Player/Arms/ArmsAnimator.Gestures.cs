namespace Quorin;

public sealed partial class ArmsAnimator
{
    /// <summary>Seconds; the clips are as long.</summary>
    public float lengthPlaceAnimation = 0.467f, lengthTakeAnimation = 0.467f, lengthWelcomeAnimation = 1.5f;
    public float takingAnimation3d = 1.833f, placeAnim3dLength = 1.683f;

    TweenSequence? gesture;

    public void EatAnim(FoodKind food)
    {
        AnimItemType = (int)food.Look;
        SetEverywhere(food.Trigger, true);
    }

    /// <summary>Reaches for something; half-way it is in the hand.</summary>
    public void TakeAnimation(Action? start, Action? middle)
    {
        BlockChangeActiveItem = true;
        SetItemTakeAnim(true);
        Gesture(lengthTakeAnimation, takingAnimation3d, start, middle);
    }

    /// <summary>Puts something down or works something by hand.</summary>
    public void PlaceAnimation(Action? start, Action? middle)
    {
        BlockChangeActiveItem = true;
        SetItemPlaceAnim(true);
        start?.Invoke();
        Gesture(lengthPlaceAnimation, placeAnim3dLength, null, middle);
    }

    /// <summary>Whatever is on its way has arrived.</summary>
    public void FinishGesture() => gesture?.Complete();

    /// <summary>Waves a trading raft's captain in, with empty hands.</summary>
    public void CaptainWelcomeAnimation(Action? start, Action? middle)
    {
        SetWelcomeAnim(true);
        Tween.Sequence(this)
            .Append(() =>
            {
                foreach (var tool in GreetingTools) tool.OnWelcomeBeginAnim();
                Blocker();
                start?.Invoke();
            })
            .Wait(lengthWelcomeAnimation / 2)
            .Append(() => ReachMiddle(middle))
            .Wait(lengthWelcomeAnimation / 2)
            .Append(() =>
            {
                foreach (var tool in GreetingTools) tool.OnWelcomeEndAnim();
                UnBlocker();
                canTake = false;
                firstPersonAnimator.ResetTrigger(PlayerAnimConstant.CaptainWelcome);
                RunningBody?.Set(PlayerAnimConstant.CaptainWelcome, false);
                PlayerOwner.Inventory.activeSlot.EnableItem();
            });
    }

    IEnumerable<PlayerBaseWeapon> GreetingTools => PlayerOwner.Weapons.Where(tool => tool is not Bait);

    void Gesture(float length, float bodyLength, Action? start, Action? middle)
    {
        var own = gesture = Tween.Sequence(this);
        own.Append(() =>
            {
                Blocker();
                start?.Invoke();
            })
            .Wait(length / 2)
            .Append(() => ReachMiddle(middle))
            .Wait(length / 2)
            .Append(() => EndGesture(own))
            // The body takes its time; its arms are further from what they take.
            .Insert(bodyLength, () =>
            {
                RunningBody?.Set(PlayerAnimConstant.ItemsTake, false);
                RunningBody?.Set(PlayerAnimConstant.ItemsPlace, false);
            });
    }

    void ReachMiddle(Action? middle)
    {
        CanTake();
        middle?.Invoke();
    }

    void EndGesture(TweenSequence own)
    {
        UnBlocker();
        canTake = false;
        firstPersonAnimator.Set(PlayerAnimConstant.ItemsTake, false);
        firstPersonAnimator.Set(PlayerAnimConstant.ItemsPlace, false);
        PlayerOwner.Inventory.activeSlot.EnableItem();
        // Quick hands have begun the next one by now.
        if (gesture == own) BlockChangeActiveItem = false;
    }
}
