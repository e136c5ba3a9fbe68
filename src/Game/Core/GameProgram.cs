namespace Quorin;

/// <summary>Starts the game, with or without a window around it.</summary>
public static class GameProgram
{
    public static void Start(GameOptions options)
    {
        InterfaceInput.Connect();
        GameTexts.Load();
        Audio.Define(SoundTable.All);
        Input.Player.Define(ControlTable.Categories, ControlTable.Actions, ControlTable.Bindings);
    }
}
