namespace Quorin;

// Where the player at this machine appears. Start places are assigned by the players' order in the room.
public sealed partial class PvPGameMode
{
    public SceneObject? GetSpawnPoint(PvPArena arena)
    {
        var index = Net.Members.OrderBy(static member => member.Number).ToList().IndexOf(Net.Me);
        return IsTeamMatch ? arena.GetSpawnPoint(LocalTeamId, index) : arena.GetRandomSpawnPoint(index);
    }

    /// <summary>None without an arena.</summary>
    public SceneObject? GetSpawnPoint() => PvPArena.Instance is { } arena ? GetSpawnPoint(arena) : null;
}
