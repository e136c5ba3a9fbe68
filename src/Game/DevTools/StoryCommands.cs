namespace Quorin;

/// <summary>Opens a part of the story without playing up to it.</summary>
static class StoryCommands
{
    [ConsoleCommand("puzzle", "opens a chest's lock: BarelyBreak, JigsawRing or OneLine")]
    static void Puzzle(ChestPuzzleType kind)
    {
        GameManager.Instance.GameState = GameState.ChestPuzzle;
        BaseUIManager.Instance.GetPuzzleWindow(kind)!.OpenWindow(BackToPlay, BackToPlay);
    }

    [ConsoleCommand("lock", "opens a chest's lock with a code, for example: lock 140798")]
    static void Lock(string code)
    {
        GameManager.Instance.GameState = GameState.ChestCode;
        BaseUIManager.Instance.UnlockCodeChestWindow.OpenWindow(code, null, BackToPlay);
    }

    static void BackToPlay() => GameManager.Instance.ChangeState(GameState.InGame);
}
