namespace Quorin.Engine;

/// <summary>A language and its texts by key, as they stand in a JSON file.</summary>
public sealed class TextFile
{
    public string Code { get; init; } = "";
    public string Name { get; init; } = "";
    public string NativeName { get; init; } = "";
    public bool RightToLeft { get; init; }
    public Dictionary<string, string> Texts { get; init; } = [];
}
