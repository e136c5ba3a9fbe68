namespace Quorin;

public static partial class PlayScene
{
    static void AddSaves(SceneObject managers)
    {
        managers.Add<SaveLoadManager>();
        managers.Add<AutosaveGame>();
    }
}
