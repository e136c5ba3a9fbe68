namespace Quorin.Tests;

public sealed class ProgressionTests
{
    [Fact]
    public void EveryFifthLevelBringsSomethingToWearForGood()
    {
        using var game = Playthrough.Start();
        var clothes = Enumerable.Range(1, 5).Select(static five => Assert.Single(PvPProfileController.Instance.GetProgressionStage(5 * five).RewardCustomizations).id).ToArray();
        Assert.Equal(5, clothes.Distinct().Count());
        Assert.False(game.Player.IsBoughtCustomization(clothes[0]));

        PvPProfileController.Instance.GetProgressionStage(5).GetReward();
        game.Run(1);
        game.Restart();
        game.RunUntil(() => game.Player.IsBoughtCustomization(clothes[0]));
        Assert.False(game.Player.IsBoughtCustomization(clothes[1]));
        Assert.Empty(game.Problems);
    }

    [Fact]
    public void AVictoryCountsInItsModeAndBringsMoreThanADefeat()
    {
        using var game = Playthrough.Start();
        var keeper = PvPProfileController.Instance;
        keeper.OnFinishPvPMatch(PvPMode.CTF, isWinner: true, new(0) { Kills = 3 }, isMVP: false);
        keeper.OnFinishPvPMatch(PvPMode.TDM, isWinner: false, new(0) { Kills = 4 }, isMVP: true);
        game.Restart();
        var own = PvPProfileController.Instance.Profile;
        Assert.Equal((1, 0, 0, 0), (own.CTFWins, own.TDMWins, own.DMWins, own.FreeModeWins));
        Assert.Equal((7, 1, 20 + 5 + 10), (own.Kills, own.MVP, own.ProgressionPathCurrentXP));
    }
}
