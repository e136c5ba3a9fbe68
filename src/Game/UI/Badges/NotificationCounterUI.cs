namespace Quorin.UI;

/// <summary>A number on a button, gone while there is nothing to count.</summary>
public sealed class NotificationCounterUI : Component
{
    public Label craftCounterText = null!;

    /// <summary>On the corner of a button, and gone at first.</summary>
    public static NotificationCounterUI Add(Element button)
    {
        var mark = button.Badge("0", Spot.TopRight);
        var counter = mark.Object.Add(new NotificationCounterUI { craftCounterText = mark.Object.InChildren<Label>(inactive: true)! });
        counter.UpdateView(0);
        return counter;
    }

    public void UpdateView(int count)
    {
        Object.Active = count > 0;
        if (count > 0) craftCounterText.Text = $"{count}";
    }
}
