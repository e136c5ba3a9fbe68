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
}
