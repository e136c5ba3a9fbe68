namespace Quorin.Engine;

/// <summary>Reminders the system shows while the game does not run.</summary>
public interface INotifications
{
    void AskPermission(Action<bool> done);
    void Schedule(Reminder reminder);
    void List(Action<IReadOnlyList<Reminder>> done);
    void Cancel(string id);
    void CancelAll();
}
