namespace Quorin;

public static partial class PlayScene
{
    static partial void AddFlow(SceneObject managers)
    {
        managers.Add<GameManager>();
        managers.Add<AudioManager>();
        managers.Add<LayerManager>();
        managers.Add<TutorialManager>();
        managers.Add<ChatManager>();
        new SceneObject("Effects").Add<ParticleManager>();
    }
}
