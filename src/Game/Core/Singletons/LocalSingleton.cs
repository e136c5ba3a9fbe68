namespace Quorin;

/// <summary>The local player's component. In a room other players carry one too, so there the spawner says which is ours.</summary>
public abstract class LocalSingleton<T> : Component, ISingleton where T : LocalSingleton<T>
{
    static T? instance;

    public static bool HasInstance => instance.IsAlive();

    /// <summary>Null while there is none.</summary>
    public static T Instance
    {
        get
        {
            if (!instance.IsAlive() && !Net.InRoom) instance = Scene.Find<T>();
            return instance.OrNull()!;
        }
        set => instance = value;
    }
}
