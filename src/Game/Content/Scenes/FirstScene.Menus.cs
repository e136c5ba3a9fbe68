namespace Quorin;

public static partial class FirstScene
{
    static partial void AddSettings(SceneObject services)
    {
        services.Add<SettingsGameManager>();
        services.Add<ControllerGlyphs>();
    }

    static partial void AddLoadingScreen(SceneObject services) => LoadingScreen.Add(services);
}
