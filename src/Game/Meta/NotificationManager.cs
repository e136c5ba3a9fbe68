using System.Collections;

namespace Quorin;

/// <summary>Reminders of the system.</summary>
public class NotificationManager : Singleton<NotificationManager>
{
    bool isAllowed;

    public IEnumerator Init()
    {
        var answered = false;
        Platform.Notifications.AskPermission(allowed => (isAllowed, answered) = (allowed, true));
        yield return Wait.Until(() => answered);
    }

    public void CreateNotifications()
    {
        if (isAllowed) Platform.Notifications.CancelAll();
    }
}
