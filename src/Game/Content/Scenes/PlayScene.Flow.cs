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

    static MainMenuLookAtPoint AddMenuCamera()
    {
        var point = new SceneObject("MenuView") { Position = new(0, 1.5f, 0) };
        var eye = new SceneObject("Eye", point) { LocalPosition = new(-5.5f, 2.6f, -7) };
        eye.Forward = -eye.LocalPosition;
        return point.Add(new MainMenuLookAtPoint { pauseGameCamera = eye.Add<Camera>() });
    }
}
