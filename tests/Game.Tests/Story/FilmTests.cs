using Quorin.UI.Cutscene;

namespace Quorin.Tests;

public sealed class FilmTests : IDisposable
{
    readonly Playthrough game = Playthrough.Start(options: new(Story: true));

    static IntroCutsceneManager Film => IntroCutsceneManager.Instance;
    static float Second => Film.cutsceneTimeline.Time;

    public FilmTests()
    {
        SaveLoadManager.Instance.SavingData.gameConfig = new GameConfig(new SurvivalGameConfig());
        SceneController.Instance.StartNewGameCutscene();
        game.RunUntil(() => Film is not null && Second > 1);
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void ThePlayerLeadsTheFilmToTheRaftWhereTheTutorialBegins()
    {
        game.RunUntil(() => Film.currentStage == CutsceneStage.EyeQTE);
        StaysAround(5.5f, 8.6f);
        while (Film.currentStage == CutsceneStage.EyeQTE) game.Press(Key.Space);

        foreach (var (stage, from, to, key) in new[] { (CutsceneStage.AwaitWakeSon, 17, 21.1f, Key.E), (CutsceneStage.TakeBelt, 32, 37, Key.E), (CutsceneStage.OpenWindow, 40, 40.1f, Key.E) })
        {
            game.RunUntil(() => Film.currentStage == stage && Second >= to - 0.2f);
            StaysAround(from, to);
            game.RunUntil(() => Film.Object.InChildren<LookQTE>() is { button.Object.Active: true }, 5);
            game.Press(key);
            game.Run(1.2f);
            Assert.NotEqual(stage, Film.currentStage);
        }

        game.RunUntil(() => Second >= 54);
        StaysAround(54, 54.1f);
        while (Film.currentStage == CutsceneStage.Faint) game.Press(Key.Space);
        game.RunUntil(() => GameManager.Instance is { GameState: GameState.InGame });
        game.Run(1);
        Assert.Equal((1, true), (TutorialManager.Instance.TutorialStage, TutorialManager.Instance.HasOpenedTutorialWindow));
        Assert.Empty(game.Problems);
    }

    [Fact]
    public void HoldingTheMenuKeySkipsIt()
    {
        game.Hold(Key.Escape, 2);
        game.Run(3);
        Assert.NotNull(Film);
        game.Hands.Press(Key.Escape);
        game.RunUntil(() => GameManager.Instance is not null, 8);
        game.Hands.Release(Key.Escape);
        game.RunUntil(() => GameManager.Instance is { GameState: GameState.InGame });
        Assert.Equal(1, TutorialManager.Instance.TutorialStage);
        Assert.Empty(game.Problems);
    }

    void StaysAround(float from, float to)
    {
        for (var until = Time.Now + 8; Time.Now < until; game.Frames(1)) Assert.InRange(Second, 0, to);
        Assert.InRange(Second, from, to);
    }
}
