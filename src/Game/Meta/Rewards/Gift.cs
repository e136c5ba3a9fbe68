namespace Quorin;

/// <summary>A gift interrupts play, and play goes on as it was.</summary>
static class Gift
{
    /// <param name="open">Opens the window with what it has to call when it closes.</param>
    public static void Show(Action<Action> open, Action? closed = null)
    {
        var game = GameManager.Instance;
        var before = game.GameState;
        game.GameState = GameState.GiftUser;
        open(() =>
        {
            InterfaceSound.Click();
            game.GameState = before;
            closed?.Invoke();
        });
    }
}
