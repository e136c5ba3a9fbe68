using Newtonsoft.Json;

namespace Quorin;

/// <summary>One place where an ad may interrupt the game. Its operators can switch it.</summary>
public sealed class AdsRemote(AdsRemoteType type, string remoteConfigName, string defaultRemoteData = """{"enabled":true}""")
{
    public AdsRemoteType Type => type;
    public string RemoteConfigName => remoteConfigName;
    public float RemoteTimeout { get; init; }
    public bool Enabled { get; private set; }

    public void Init() => Enabled = Read(RemoteConfig.GetString(remoteConfigName, defaultRemoteData));

    /// <summary>A switch that makes no sense is off.</summary>
    static bool Read(string text)
    {
        try
        {
            return Json.Read<RemoteAdsParameter>(text) is { enabled: true };
        }
        catch (JsonException)
        {
            return false;
        }
    }

    sealed record RemoteAdsParameter(bool enabled);
}
