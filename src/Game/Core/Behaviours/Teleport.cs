namespace Quorin;

/// <summary>A place that developers can jump to.</summary>
public sealed class Teleport : Component;
