namespace Quorin.Engine;

public static class When
{
    public static Condition Is(string parameter) => new(parameter, static v => v != 0);
    public static Condition Not(string parameter) => new(parameter, static v => v == 0);
    public static Condition Equal(string parameter, int value) => new(parameter, v => v == value);
    public static Condition NotEqual(string parameter, int value) => new(parameter, v => v != value);
    public static Condition Above(string parameter, float limit) => new(parameter, v => v > limit);
    public static Condition Below(string parameter, float limit) => new(parameter, v => v < limit);
}
