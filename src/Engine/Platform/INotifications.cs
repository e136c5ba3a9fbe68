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

public sealed record Reminder(string Id, string Title, string Subtitle, string Text, TimeSpan After, bool Repeats = false)
{
    public IReadOnlyDictionary<string, string> Info { get; init; } = new Dictionary<string, string>();
}

public sealed class NoNotifications : INotifications
{
    public void AskPermission(Action<bool> done) => done(false);
    public void Schedule(Reminder reminder) { }
    public void List(Action<IReadOnlyList<Reminder>> done) => done([]);
    public void Cancel(string id) { }
    public void CancelAll() { }
}
