namespace Quorin.Engine;

/// <summary>The method answers to event marks of its name.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class EventMarkAttribute : Attribute;
