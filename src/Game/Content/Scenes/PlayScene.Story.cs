using Quorin.UI.Windows.Puzzle.BarelyBreak;
using Quorin.UI.Windows.Puzzle.Jigsaw;
using Quorin.UI.Windows.Puzzle.OneLine;

namespace Quorin;

public static partial class PlayScene
{
    static partial void AddStory(BaseUIManager ui)
    {
        var windows = ui.Object;
        ui.UnlockCodeChestWindow = windows.Window(new UnlockCodeChestWindow(), WindowOrder.Menu);
        ui.UnlockChestBarelyBreakWindow = windows.Window(new BarelyBreakPuzzleWindow(), WindowOrder.Menu);
        ui.JigsawPuzzleGameWindow = windows.Window(new JigsawPuzzleWindow(), WindowOrder.Menu);
        ui.OneLinePuzzleGameWindow = windows.Window(new OneLinePuzzleWindow(), WindowOrder.Menu);
    }
}
