namespace Quorin;

/// <summary>One place where an ad may interrupt the game. Its operators can switch it.</summary>
public sealed class AdsRemote(AdsRemoteType type, string remoteConfigName, string defaultRemoteData = """{"enabled":true}""")
{
    public AdsRemoteType Type => type;
    public string RemoteConfigName => remoteConfigName;
    public float RemoteTimeout { get; init; }
    public bool Enabled { get; private set; }

    /// <summary>A switch that makes no sense is off.</summary>
    public void Init() => Enabled = Json.TryRead<RemoteAdsParameter>(RemoteConfig.GetString(remoteConfigName, defaultRemoteData)) is { enabled: true };

    sealed record RemoteAdsParameter(bool enabled);
}
