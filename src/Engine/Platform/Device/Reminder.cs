namespace Quorin.Engine;

public sealed record Reminder(string Id, string Title, string Subtitle, string Text, TimeSpan After, bool Repeats = false)
{
    public IReadOnlyDictionary<string, string> Info { get; init; } = new Dictionary<string, string>();
}
