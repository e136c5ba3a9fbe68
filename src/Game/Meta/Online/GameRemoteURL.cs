namespace Quorin;

/// <summary>A link whose address the operators may change.</summary>
public sealed record GameRemoteURL(string RemoteKey, string DefaultURL)
{
    /// <summary>A text from outside decides what the player's system opens, so only web addresses count.</summary>
    public string Address => RemoteConfig.GetString(RemoteKey, DefaultURL) is var address && IsWeb(address) ? address : DefaultURL;

    public bool Open() => Platform.Shell.Open(Address);

    static bool IsWeb(string address) => Uri.TryCreate(address, UriKind.Absolute, out var uri) && uri.Scheme is "http" or "https";
}
