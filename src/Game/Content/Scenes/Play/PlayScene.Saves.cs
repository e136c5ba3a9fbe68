namespace Quorin;

public static partial class PlayScene
{
    static partial void AddSaves(SceneObject managers)
    {
        managers.Add<SaveLoadManager>();
        managers.Add<AutosaveGame>();
    }
}
