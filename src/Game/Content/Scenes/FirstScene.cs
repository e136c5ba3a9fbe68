namespace Quorin;

/// <summary>
/// The services that live as long as the program. Each subject adds its own in a file of its own: what it puts on
/// <c>services</c> stays across scenes.
/// </summary>
public static partial class FirstScene
{
    public static void Build()
    {
        var services = new SceneObject("Services");
        services.Add(new SceneController { doNotDestroyOnLoad = true });
        AddFlow(services);
        AddSaves(services);
        AddItems(services);
        AddLoadingScreen(services);
        AddSettings(services);
        AddOnlineServices(services);
        AddMatches(services);
        new SceneObject("Loading").Add<LoadingGame>();
    }

    static partial void AddFlow(SceneObject services);
    static partial void AddSaves(SceneObject services);
    static partial void AddItems(SceneObject services);
    static partial void AddLoadingScreen(SceneObject services);
    static partial void AddSettings(SceneObject services);
    static partial void AddOnlineServices(SceneObject services);
    static partial void AddMatches(SceneObject services);
}
