namespace Quorin.UI;

/// <summary>A text that fades when nobody asks for it any more.</summary>
public abstract class FadingTextUI : Component
{
    public Label text = null!;

    float visibility;

    public void Hide() => Fade(visibility);

    /// <param name="seconds">How long it stays before it fades, within a second.</param>
    protected void Show(string shown, float seconds = 0)
    {
        text.Text = shown;
        visibility = 1 + seconds;
    }

    protected override void OnFrame() => Fade(GameManager.Instance is { GameState: GameState.InGame } ? Time.Delta : visibility);

    void Fade(float by)
    {
        visibility = Math.Max(0, visibility - by);
        text.Colour = text.Colour.WithAlpha(Math.Min(1, visibility));
    }
}
