namespace Quorin.Engine;

/// <summary>Components with a lower order get their frame callbacks first; the default is 0.</summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class FrameOrderAttribute(int order) : Attribute
{
    public int Order { get; } = order;
}
