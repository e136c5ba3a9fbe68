namespace Quorin.Engine;

/// <summary>
/// A field or property that a template fills with an object or a component, on or below the component's own object:
/// the one at the path, or without a path the first one of the wanted kind. What the builder has set stays.
/// </summary>
[AttributeUsage(AttributeTargets.Field | AttributeTargets.Property)]
public sealed class WiredAttribute(string? path = null) : Attribute
{
    public string? Path { get; } = path;
}
