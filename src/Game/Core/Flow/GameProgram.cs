using Quorin.RoomServer;

namespace Quorin;

/// <summary>Starts the game, with or without a window around it.</summary>
public static class GameProgram
{
    public static GameOptions Options { get; private set; } = new();

    public static void Start(GameOptions options)
    {
        Options = options;
        Net.StartLocalService ??= static port => new RoomService(new() { Port = port });
        InterfaceInput.Connect();
        ConsoleCommands.AddFrom(typeof(GameProgram).Assembly);
        GameTexts.Load();
        Audio.Define(SoundTable.All);
        Input.Player.Define(ControlTable.Categories, ControlTable.Actions, ControlTable.Bindings);
        OwnBindings.Load();
        GameContent.Define();
        GameScenes.Define();
        PlayFacts.Define("state", () => GameManager.Instance?.GameState);
        Scene.Load(options.Scene ?? GameScenes.First);
    }
}
