namespace Quorin;

/// <summary>The raft, the main menu and all everyday play.</summary>
public static class SurvivalScene
{
    public static void Build()
    {
        PlayScene.Build();
        new SceneObject("Intro") { Active = false }.Add<IntroCutscene>();
        new SceneObject("Starter").Add<AppSceneStarter>();
    }
}
