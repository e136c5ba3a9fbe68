namespace Quorin;

public static partial class PlayScene
{
    static partial void AddPlayer(SceneObject managers)
    {
        managers.Add<CursorManager>();
        managers.Add<InputMapperGamepadSupport>();
        managers.Add<InputController>();
    }
}
