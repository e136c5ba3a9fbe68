namespace Quorin;

/// <summary>Starts the game, with or without a window around it.</summary>
public static class GameProgram
{
    public static void Start(GameOptions options)
    {
        Audio.Define(SoundTable.All);
    }
}
