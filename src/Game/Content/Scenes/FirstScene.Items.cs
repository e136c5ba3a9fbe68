namespace Quorin;

public static partial class FirstScene
{
    // The catalogue stands before any window that lists it is built.
    static partial void AddItems(SceneObject services) => services.Add<DatabaseItem>();
}
