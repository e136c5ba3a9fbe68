namespace Quorin;

/// <summary>Asks before an item is destroyed for good.</summary>
static class DeleteQuestion
{
    public static void Ask(BaseSlotUI cell)
    {
        if (cell.IsEmpty()) return;

        var game = GameManager.Instance;
        var before = game.GameState;
        game.GameState = GameState.DialogWindow;
        BaseUIManager.Instance.ConfirmDeleteItemWindow.OpenWindow(
            () =>
            {
                game.GameState = before;
                cell.DeleteItem();
            },
            () =>
            {
                game.GameState = before;
                ItemSounds.Click();
            });
    }
}
