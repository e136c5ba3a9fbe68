namespace Quorin;

/// <summary>Waits between attacks as they can be published from outside.</summary>
public sealed class SharkConfig
{
    public const string RemoteConfigName = "SharkConfig";

    public static SharkConfig Shared { get; } = new();

    public float zombieMultiplayer = 0.75f;
    public CustomTimerRandomRange aggressive = new(120, 180), normal = new(420, 660), rarelyAggressive = new(840, 1080);

    /// <summary>Holds where nothing is published.</summary>
    public string defaultData;

    SharkConfig() => defaultData = Json.Write(GetSaveData());

    /// <summary>Seconds.</summary>
    public sealed record CustomTimerRandomRange(float min, float max);

    public sealed record SharkConfigSaveData(
        float zombieMultiplayer, CustomTimerRandomRange? aggressive, CustomTimerRandomRange? normal, CustomTimerRandomRange? rarelyAggressive);

    public SharkConfigSaveData GetSaveData() => new(zombieMultiplayer, aggressive, normal, rarelyAggressive);

    /// <summary>A record that cannot be read changes nothing.</summary>
    public void SyncWithRemoteServer()
    {
        try
        {
            var data = Json.Read<SharkConfigSaveData>(RemoteConfig.GetString(RemoteConfigName, defaultData));
            if (data is not { aggressive: { } often, normal: { } usual, rarelyAggressive: { } seldom }) return;

            (zombieMultiplayer, aggressive, normal, rarelyAggressive) = (data.zombieMultiplayer, often, usual, seldom);
        }
        catch (Newtonsoft.Json.JsonException problem)
        {
            Log.Exception(problem, nameof(SharkConfig));
        }
    }
}
