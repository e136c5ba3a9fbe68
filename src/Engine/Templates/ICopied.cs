namespace Quorin.Engine;

/// <summary>A component with private state that belongs into a copy of its object; public fields and properties are copied anyway.</summary>
public interface ICopied
{
    /// <param name="twin">Gives the copy of an object or component of the branch, and anything else as it is.</param>
    void CopyFrom(Component original, Func<object?, object?> twin);
}
