namespace Quorin;

/// <summary>Where players appear.</summary>
public sealed class PvPSpawnPoint : Component
{
    /// <summary>1 or 2 for that team only, 0 for a place of nobody.</summary>
    public int TeamId;
    public Template? PlaceholderSpawnPointPrefab;

    public void Init(int inTeamId, bool matchIsRunning)
    {
        TeamId = inTeamId;
        if (!matchIsRunning && PlaceholderSpawnPointPrefab is { } marker) Scene.Create(marker, Object);
    }
}
