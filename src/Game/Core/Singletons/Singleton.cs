namespace Quorin;

/// <summary>A component that registers itself when it is created and removes later copies of itself.</summary>
public abstract class Singleton<T> : Component, ISingleton where T : Singleton<T>
{
    static T? instance;

    public bool doNotDestroyOnLoad;

    public static bool HasInstance => Instance.IsAlive();
    public static T InstanceWithoutCreating => Instance;

    /// <summary>Null while no loaded scene holds one. While a scene is being built, its services are there but still asleep.</summary>
    public static T Instance => instance.IsAlive() ? instance : (instance = Scene.Find<T>() ?? Scene.Find<T>(inactive: true))!;

    protected override void OnCreated()
    {
        if (!instance.IsAlive())
        {
            instance = (T)this;
            if (doNotDestroyOnLoad)
            {
                Object.SetParent(null);
                Object.KeepAcrossLoads();
            }
        }
        else if (instance != this)
        {
            Log.Info($"Found duplicate in {instance.Object.Name} - destroy me {Object.Name}");
            Destroy(Object);
        }
    }
}
