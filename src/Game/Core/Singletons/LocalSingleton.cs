namespace Quorin;

/// <summary>The local player's component. In a room other players carry one too, so there the spawner says which is ours.</summary>
public abstract class LocalSingleton<T> : Component, ISingleton where T : LocalSingleton<T>
{
    /// <summary>Forgotten with its object, so that it does not keep a scene alive that was left.</summary>
    static T? Known
    {
        get;
        set
        {
            field = value;
            value?.Object.Gone += _ =>
            {
                if (ReferenceEquals(field, value)) field = null;
            };
        }
    }

    public static bool HasInstance => Known.IsAlive();

    /// <summary>Null while there is none.</summary>
    public static T Instance
    {
        get
        {
            if (!Known.IsAlive() && !Net.InRoom) Known = Scene.Find<T>();
            return Known.OrNull()!;
        }
        set => Known = value;
    }
}
