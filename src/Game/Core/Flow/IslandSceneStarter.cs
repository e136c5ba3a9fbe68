namespace Quorin;

/// <summary>Opens the slot on an island: its players and its records, without building the raft.</summary>
public sealed class IslandSceneStarter : Component
{
    // Before anybody starts, for many ask where they are.
    protected override void OnCreated()
    {
        GameManager.Instance.IsIsland = true;
        SaveLoadManager.Instance.CreateEnvironmentAtStart = false;
    }

    protected override void OnStarted() => SaveLoadManager.Instance.Init();
}
