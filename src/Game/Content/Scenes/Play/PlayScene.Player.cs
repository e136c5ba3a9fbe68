namespace Quorin;

public static partial class PlayScene
{
    static void AddPlayer(SceneObject managers)
    {
        managers.Add<CursorManager>();
        managers.Add<InputMapperGamepadSupport>();
        managers.Add<InputController>();
    }
}
