namespace Quorin.Engine;

/// <summary>A test of one parameter. A bare name asks whether a switch is on or a trigger was fired.</summary>
public sealed record Condition(string Parameter, Func<float, bool> Holds)
{
    internal ParameterId Id { get; } = Parameter;

    public static implicit operator Condition(string parameter) => When.Is(parameter);
}

public static class When
{
    public static Condition Is(string parameter) => new(parameter, static v => v != 0);
    public static Condition Not(string parameter) => new(parameter, static v => v == 0);
    public static Condition Equal(string parameter, int value) => new(parameter, v => v == value);
    public static Condition NotEqual(string parameter, int value) => new(parameter, v => v != value);
    public static Condition Above(string parameter, float limit) => new(parameter, v => v > limit);
    public static Condition Below(string parameter, float limit) => new(parameter, v => v < limit);
}
