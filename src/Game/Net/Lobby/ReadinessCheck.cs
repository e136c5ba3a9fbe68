namespace Quorin;

/// <summary>Asks everybody in the room whether they are ready to travel.</summary>
public class ReadinessCheck : PopupWindow
{
    public Action? OnSuccess;

    /// <summary>Who travels alone need not ask.</summary>
    public void ShowWaitGroup(bool SendInvite)
    {
        if (!Net.InRoom) OnSuccess?.Invoke();
    }
}
