namespace Quorin;

public static partial class PlayScene
{
    static partial void AddFlow(SceneObject managers)
    {
        var game = managers.Add<GameManager>();
        game.introCutscene = new SceneObject("Intro") { Active = false }.Add<IntroCutscene>();
        game.MainMenuLookAtPoint = AddMenuCamera();
        managers.Add<AudioManager>();
        managers.Add<LayerManager>();
        managers.Add<TutorialManager>();
        managers.Add<ChatManager>();
        new SceneObject("Effects").Add<ParticleManager>();
        TranslationPanel.Build(managers);
    }
}
