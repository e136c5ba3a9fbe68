namespace Quorin.Engine;

/// <summary>A test of one parameter. A bare name asks whether a switch is on or a trigger was fired.</summary>
public sealed record Condition(string Parameter, Func<float, bool> Holds)
{
    internal ParameterId Id { get; } = Parameter;

    public static implicit operator Condition(string parameter) => When.Is(parameter);
}
