namespace Quorin.Engine;

public sealed record PushMessage(string ReceiverId, IReadOnlyDictionary<string, string> Data)
{
    /// <summary>What the receiver's system shows, by language code.</summary>
    public IReadOnlyDictionary<string, string> Contents { get; init; } = new Dictionary<string, string>();
    public IReadOnlyDictionary<string, string> Title { get; init; } = new Dictionary<string, string>();

    /// <summary>Texts by id.</summary>
    public IReadOnlyDictionary<string, string> Buttons { get; init; } = new Dictionary<string, string>();

    /// <summary>Where the receiver is; empty for the sender's own region.</summary>
    public string Region { get; init; } = "";
    public int SecondsToLive { get; init; } = 30;
}
