namespace Quorin;

/// <summary>The raft, the main menu and all everyday play.</summary>
public static class SurvivalScene
{
    public static void Build()
    {
        PlayScene.Build();
        PlayScene.AddVisitors();
        new SceneObject("Raft") { Position = Player.INIT_SPAWN_POSITION }.Add<Teleport>();
        new SceneObject("Starter").Add<AppSceneStarter>();
    }
}
