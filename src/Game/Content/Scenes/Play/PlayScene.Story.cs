using Quorin.UI.Windows.Puzzle.BarelyBreak;
using Quorin.UI.Windows.Puzzle.Jigsaw;
using Quorin.UI.Windows.Puzzle.OneLine;

namespace Quorin;

public static partial class PlayScene
{
    static void AddStory(BaseUIManager ui, TutorialManager tutorial)
    {
        var windows = ui.Object;
        ui.UnlockCodeChestWindow = windows.Window(new UnlockCodeChestWindow(), WindowOrder.Menu);
        ui.UnlockChestBarelyBreakWindow = windows.Window(new BarelyBreakPuzzleWindow(), WindowOrder.Menu);
        ui.JigsawPuzzleGameWindow = windows.Window(new JigsawPuzzleWindow(), WindowOrder.Menu);
        ui.OneLinePuzzleGameWindow = windows.Window(new OneLinePuzzleWindow(), WindowOrder.Menu);
        ui.LetterWindow = windows.Window(new LetterWindow(), WindowOrder.Menu);
        ui.QuestRestoreTaskWindow = windows.Window(new QuestRestoreTaskWindow(), WindowOrder.Hud + 1);
        AddTutorial(ui, tutorial);
    }

    static void AddTutorial(BaseUIManager ui, TutorialManager tutorial)
    {
        var windows = ui.Object;
        ui.questInfoWindow = windows.Window(new QuestInfoWindow(), WindowOrder.Hud + 1);
        tutorial.tutorialWindows = [.. Enum.GetValues<TutorialHint>().Select(hint => Hint($"{hint}", TutorialHints.Pictures[hint]))];
        tutorial.floorTorchTutor = Hint("Torch", ItemType.TorchFloor);

        SkipableTutorialWindow Hint(string name, ItemType picture) =>
            windows.Window(new SkipableTutorialWindow { textKey = $"Tutorial/Window/{name}", picture = picture }, WindowOrder.Items + 5, $"Hint{name}");
    }
}
