namespace Quorin;

/// <summary>A component that registers itself when it is created and removes later copies of itself.</summary>
public abstract class Singleton<T> : Component, ISingleton where T : Singleton<T>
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

    public bool doNotDestroyOnLoad;

    public static bool HasInstance => Instance.IsAlive();
    public static T InstanceWithoutCreating => Instance;

    /// <summary>Null while no loaded scene holds one. While a scene is being built, its services are there but still asleep.</summary>
    public static T Instance => Known.IsAlive() ? Known : (Known = Scene.Find<T>() ?? Scene.Find<T>(inactive: true))!;

    protected override void OnCreated()
    {
        if (!Known.IsAlive())
        {
            Known = (T)this;
            if (doNotDestroyOnLoad)
            {
                Object.SetParent(null);
                Object.KeepAcrossLoads();
            }
        }
        else if (Known != this)
        {
            Log.Info($"Found duplicate in {Known.Object.Name} - destroy me {Object.Name}");
            Destroy(Object);
        }
    }
}
