namespace Quorin.UI;

/// <summary>A number on a button, gone while there is nothing to count.</summary>
public sealed class NotificationCounterUI : Component
{
    public Label craftCounterText = null!;

    public void UpdateView(int count)
    {
        Object.Active = count > 0;
        if (count > 0) craftCounterText.Text = $"{count}";
    }
}
