namespace Quorin.Engine;

/// <summary>A conversation as it stands in data.</summary>
public sealed class Dialogue
{
    public string Name { get; init; } = "";
    public DialogueLine[] Lines { get; init; } = [];

    /// <summary>Lines that may open it: the first that holds does. Without any it is the first line.</summary>
    public string[] Start { get; init; } = [];
}
