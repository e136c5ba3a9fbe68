namespace Quorin;

public static partial class PlayScene
{
    /// <summary>The numbers under which the members of a room know lightning and fires, and their talk.</summary>
    const int EffectsView = 11, ChatView = 13;

    static void AddFlow(SceneObject managers)
    {
        var game = managers.Add<GameManager>();
        game.introCutscene = new SceneObject("Intro") { Active = false }.Add<IntroCutscene>();
        game.MainMenuLookAtPoint = AddMenuCamera();
        managers.Add<AudioManager>();
        managers.Add<LayerManager>();
        managers.Add<TutorialManager>();
        var chat = new SceneObject("Chat");
        chat.Add(new NetView { ViewId = ChatView });
        chat.Add<ChatManager>();
        var effects = new SceneObject("Effects");
        effects.Add(new NetView { ViewId = EffectsView });
        effects.Add<ParticleManager>();
        TranslationPanel.Build(managers);
    }
}
