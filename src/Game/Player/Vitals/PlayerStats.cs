namespace Quorin;

/// <summary>How fast the vitals change. Remote values may replace them.</summary>
public sealed class PlayerStats
{
    public const string RemoteKey = "PlayerStats";

    public PlayerStatsSaveData Rates { get; private set; } = VitalsTable.Rates;

    public PlayerStatsSaveData GetSaveData() => Rates;

    public void SyncWithRemoteServer() => Rates = RemoteConfig.Read(RemoteKey, VitalsTable.Rates, static rates => rates.IsSound);
}
