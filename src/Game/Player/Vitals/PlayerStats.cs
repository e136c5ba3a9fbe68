namespace Quorin;

/// <summary>How fast the vitals change. Remote values may replace them.</summary>
public sealed class PlayerStats
{
    public const string RemoteKey = "PlayerStats";

    static readonly string _defaultData = Json.Write(VitalsTable.Rates);

    public PlayerStatsSaveData Rates { get; private set; } = VitalsTable.Rates;

    public PlayerStatsSaveData GetSaveData() => Rates;

    public void SyncWithRemoteServer()
    {
        try
        {
            var rates = Json.Read<PlayerStatsSaveData>(RemoteConfig.GetString(RemoteKey, _defaultData));
            Rates = rates is { IsSound: true } ? rates : VitalsTable.Rates;
        }
        catch (Newtonsoft.Json.JsonException problem)
        {
            Log.Exception(problem, RemoteKey);
            Rates = VitalsTable.Rates;
        }
    }
}
