namespace Quorin;

/// <summary>When a match ends. A limit of 0 means no limit.</summary>
public sealed class MatchLimits
{
    /// <summary>Seconds.</summary>
    public float Time, timeElapsed;
    public int Kills, Flags;

    public float RemainingTime => Time - timeElapsed;
    public bool IsTimeOver => Time > 0 && timeElapsed > Time;

    public void Update(float deltaTime) => timeElapsed += deltaTime;
    public void Reset() => timeElapsed = 0;
    public bool IsWinnerKills(int kills) => Kills > 0 && kills >= Kills;
    public bool IsWinnerFlags(int flags) => Flags > 0 && flags >= Flags;
}
