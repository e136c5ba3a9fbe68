namespace Quorin;

public static partial class PlayScene
{
    /// <summary>The number under which the members of a room know lightning and fires.</summary>
    const int EffectsView = 11;

    static partial void AddFlow(SceneObject managers)
    {
        var game = managers.Add<GameManager>();
        game.introCutscene = new SceneObject("Intro") { Active = false }.Add<IntroCutscene>();
        game.MainMenuLookAtPoint = AddMenuCamera();
        managers.Add<AudioManager>();
        managers.Add<LayerManager>();
        managers.Add<TutorialManager>();
        managers.Add<ChatManager>();
        var effects = new SceneObject("Effects");
        effects.Add(new NetView { ViewId = EffectsView });
        effects.Add<ParticleManager>();
        TranslationPanel.Build(managers);
    }
}
