namespace Quorin.UI;

/// <summary>A dot that says there is something new.</summary>
public sealed class NotificationIconUI : Component
{
    public SceneObject? notification;

    public void UpdateView(bool hasNew)
    {
        if (notification.IsAlive()) notification.Active = hasNew;
    }
}
