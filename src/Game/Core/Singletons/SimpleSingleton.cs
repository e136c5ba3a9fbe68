namespace Quorin;

/// <summary>A component of which a scene holds one; it is looked for when first needed, and again after its scene went.</summary>
public abstract class SimpleSingleton<T> : Component, ISingleton where T : SimpleSingleton<T>
{
    static T? instance;

    public static bool HasInstance => instance.IsAlive();

    /// <summary>Null while no loaded scene holds one.</summary>
    public static T Instance => instance.IsAlive() ? instance : (instance = Scene.Find<T>())!;
}
