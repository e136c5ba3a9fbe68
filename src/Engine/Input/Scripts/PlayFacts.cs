namespace Quorin.Engine;

/// <summary>What play scripts may ask about the game by name, as in <c>expect state InGame</c>.</summary>
public static class PlayFacts
{
    static readonly Dictionary<string, Func<object?>> facts = new(StringComparer.OrdinalIgnoreCase)
    {
        ["scene"] = static () => Scene.Active.Name,
    };

    public static void Define(string name, Func<object?> answer) => facts[name] = answer;

    public static string? Find(string name) => facts.TryGetValue(name, out var answer) ? FormattableString.Invariant($"{answer()}") : null;
}
