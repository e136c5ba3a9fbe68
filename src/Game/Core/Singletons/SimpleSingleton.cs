namespace Quorin;

/// <summary>A component of which a scene holds one; it is looked for when first needed, and again after its scene went.</summary>
public abstract class SimpleSingleton<T> : Component, ISingleton where T : SimpleSingleton<T>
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

    /// <summary>Null while no loaded scene holds one.</summary>
    public static T Instance => Known.IsAlive() ? Known : (Known = Scene.Find<T>())!;
}
