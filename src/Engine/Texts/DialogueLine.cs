namespace Quorin.Engine;

/// <summary>One line of a dialogue, as it stands in data.</summary>
public sealed class DialogueLine
{
    public string Id { get; init; } = "";

    /// <summary>Key of the text.</summary>
    public string Text { get; init; } = "";

    /// <summary>The player says it, so it is offered as an answer instead of being spoken.</summary>
    public bool IsReply { get; init; }

    /// <summary>All must hold: "CanBuy", "!WasGreeted", "Money >= Price".</summary>
    public string[] Conditions { get; init; } = [];

    /// <summary>Registered functions that run when the line is spoken.</summary>
    public string[] Actions { get; init; } = [];

    /// <summary>Lines that may follow: every reply that holds, or else the first line that does.</summary>
    public string[] Next { get; init; } = [];
}
