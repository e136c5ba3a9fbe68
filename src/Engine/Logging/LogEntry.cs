namespace Quorin.Engine;

public sealed record LogEntry(string Message, string Stack, DateTime Time, LogKind Kind);
