using Quorin.UI;

namespace Quorin.Tests;

/// <summary>An empty scene with settings, a game state and hands to press keys, in a data folder of its own.</summary>
public abstract class InterfaceTest : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("quorin-ui-").FullName;

    protected readonly ManualDevices Hands = new();
    protected readonly SceneObject Windows;
    protected readonly BaseUIManager Ui;
    protected readonly GameManager Game;
    protected readonly SettingsGameManager SettingsService;

    protected InterfaceTest()
    {
        GameLoop.Reset();
        Storage.Open(folder);
        Screen.Size = (1920, 1080);
        Input.Devices = Hands;
        Input.Player.Define(ControlTable.Categories, ControlTable.Actions, ControlTable.Bindings);
        GameTexts.Load();
        InterfaceInput.Connect();

        Windows = new SceneObject("Windows");
        SettingsService = Windows.Add<SettingsGameManager>();
        SettingsService.settingsGame = new();
        Windows.Add<LocalizationManager>().Init();
        Game = Windows.Add<GameManager>();
        Ui = Windows.Add<BaseUIManager>();
    }

    protected SettingsGame Settings => SettingsService.settingsGame;

    public void Dispose()
    {
        GameLoop.Reset();
        Texts.Clear();
        Storage.Close();
        Directory.Delete(folder, recursive: true);
        GC.SuppressFinalize(this);
    }

    protected static void Frames(int count)
    {
        for (var i = 0; i < count; i++) GameLoop.Frame(1 / 30f);
    }

    protected static void Pass(float seconds) => Frames((int)MathF.Round(seconds * 30));

    protected void Tap(InputElement key)
    {
        Hands.Set(key, true);
        Frames(1);
        Hands.Set(key, false);
        Frames(1);
    }
}
