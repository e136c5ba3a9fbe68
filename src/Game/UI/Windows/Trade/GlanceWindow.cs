namespace Quorin.UI.Windows;

/// <summary>Stays as long as the player looks at something, and a moment longer.</summary>
public abstract class GlanceWindow : Component
{
    const float FadeInRate = 2;

    public FadeGroup canvasGroup = null!;
    public float delayHide = 1, timerHide, forceVisible;

    public virtual void Hide()
    {
        canvasGroup.Alpha = forceVisible = timerHide = 0;
        Object.Active = false;
    }

    /// <summary>To be called in every frame of the look.</summary>
    protected void Keep()
    {
        Object.Active = true;
        timerHide = delayHide;
        forceVisible = MathF.Min(1, forceVisible + FadeInRate * Time.Delta);
    }

    protected override void OnFrame()
    {
        if (GameManager.Instance is not { GameState: GameState.InGame })
        {
            Hide();
            return;
        }
        if (timerHide > 0) timerHide -= Time.Delta;
        else forceVisible = MathF.Max(0, forceVisible - Time.Delta);
        canvasGroup.Alpha = forceVisible;
        if (timerHide <= 0 && forceVisible <= 0) Hide();
    }
}
