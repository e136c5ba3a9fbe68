namespace Quorin;

public static partial class FirstScene
{
    static partial void AddSaves(SceneObject services) => services.Add<z_SaveStore>();
}
