namespace Quorin;

/// <summary>Gives light. Switched off, it keeps what is left of its fuel.</summary>
public abstract class Torch : FireStation
{
    public SceneObject? fire;

    /// <summary>What the flame sits on; its colour tells whether there is fuel.</summary>
    public Renderer? wick;

    public bool gotFat, isLit;

    /// <summary>Seconds of fire left.</summary>
    public float timer;

    bool isCharred;

    /// <summary>Seconds of fire in one cup of fat.</summary>
    public abstract float BurnTime { get; }

    public virtual bool LightsWhenFilled => false;
    public virtual bool CanBurn => IsEndless || (gotFat && timer > 0);

    protected static bool IsEndless => GameManager.Instance is { IsCreativeMode: true };
    protected sealed override bool IsBurning => isLit && CanBurn;
    protected sealed override float FireLeft { get => timer; set => timer = value; }

    public void Fill()
    {
        (gotFat, timer, isCharred) = (true, BurnTime, false);
        isLit |= LightsWhenFilled;
        UpdateView();
    }

    public void Toggle()
    {
        var wasLit = isLit;
        if (IsEndless) Fill();
        isLit = !wasLit && CanBurn;
        UpdateView();
    }

    public void Reset()
    {
        (gotFat, isLit, timer, isCharred, lastFrameFired) = (false, false, 0, false, false);
        if (IsEndless) (gotFat, timer) = (true, BurnTime);
        UpdateView();
    }

    public override void UpdateView()
    {
        fire?.Active = IsBurning;
        wick?.ColourOverride = gotFat ? GameplayConst.Shared.torchFatColor : isCharred ? GameplayConst.Shared.torchFiredColor : GameplayConst.Shared.torchNormalColor;
    }

    protected sealed override void OnLit() => UpdateView();

    protected override void OnBurning(float seconds, bool isRainedOn)
    {
        if (IsEndless && !isRainedOn) timer = BurnTime;
    }

    protected sealed override void OnWentOut()
    {
        (isLit, isCharred) = (false, true);
        if (timer <= 0) (gotFat, timer) = (false, 0);
        UpdateView();
        SaveState();
    }
}
