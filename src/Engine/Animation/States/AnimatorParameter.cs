namespace Quorin.Engine;

public enum ParameterKind { Float, Int, Bool, Trigger }

public sealed record AnimatorParameter(string Name, ParameterKind Kind, float Default = 0)
{
    public int Hash { get; } = NameHash.Of(Name);
}
