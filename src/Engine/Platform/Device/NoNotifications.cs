namespace Quorin.Engine;

public sealed class NoNotifications : INotifications
{
    public void AskPermission(Action<bool> done) => done(false);
    public void Schedule(Reminder reminder) { }
    public void List(Action<IReadOnlyList<Reminder>> done) => done([]);
    public void Cancel(string id) { }
    public void CancelAll() { }
}
