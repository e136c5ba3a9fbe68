namespace Quorin.Engine;

/// <summary>A call that a clip makes at a moment of its time.</summary>
public sealed record EventMark(float At, string Method, object? Argument);
