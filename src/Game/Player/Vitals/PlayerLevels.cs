namespace Quorin;

/// <summary>What levels cost and what deeds earn.</summary>
public sealed class PlayerLevels
{
    /// <summary>Makes up for sharing experience among players.</summary>
    public const float MULT_EXP_MP = 1.8f;

    const string RemoteKey = "Player_Levels";

    static readonly string _defaultServerData = Json.Write(LevelTable.ExpNeed);

    public int[] levelsExpNeed = LevelTable.ExpNeed;

    public int GetExpToLevel(int level) => level < levelsExpNeed.Length ? levelsExpNeed[level] : 1;
    public int GetExpForAction(AddExpType action) => LevelTable.ExpFor.GetValueOrDefault(action);

    public void SyncWithRemoteServer()
    {
        try
        {
            var levels = Json.Read<int[]>(RemoteConfig.GetString(RemoteKey, _defaultServerData));
            // The first number belongs to no level.
            if (levels is { Length: > 1 } && levels.Skip(1).All(need => need > 0)) levelsExpNeed = levels;
        }
        catch (Newtonsoft.Json.JsonException problem)
        {
            Log.Exception(problem, RemoteKey);
        }
    }
}
