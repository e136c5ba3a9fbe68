namespace Quorin.UI;

/// <summary>The frame rate of the last second, and in a room the time to the server.</summary>
public sealed class FPSDisplay : Component
{
    const float Every = 0.5f;

    public Label disPlayLabel = null!;

    int frames;
    float seconds;

    public void ToggleActive(bool active) => disPlayLabel.Object.Active = active;

    protected override void OnFrame()
    {
        frames++;
        seconds += Time.UnscaledDelta;
        if (seconds < Every) return;

        disPlayLabel.Text = $"FPS: {Math.Min(99, (int)(frames / seconds)):00}" + (Net.InRoom ? $"\nPing: {Net.Ping}" : "");
        (frames, seconds) = (0, 0);
    }
}
