namespace Quorin.Tests;

public sealed class ChristmasTreeTests
{
    [Fact]
    public void EveryPresentCanBeTakenFromUnderTheBranches()
    {
        using var game = Playthrough.NewRaft(new SurvivalGameConfig { FloatingResources = FloatingResources.None });
        ConsoleCommands.Run("tiles 4");
        var tree = game.PutStation<ChristmasTree>(BuildItemId.ChristmasTree);
        for (var i = 0; i < tree.presents.Length; i++)
        {
            tree.RPC_Update([0, i]);
            var present = tree.presents[i].obj!.Object;
            var outwards = Vector3.Normalize((present.Position - tree.Object.Position) with { Y = 0 });
            game.Player.WarpToPosition(tree.Object.Position + outwards * 1.7f + Vector3.UnitY * 1.2f);
            game.Run(0.5f);
            game.LookAt(present.ToWorld(new(0, 0.1f, 0)));
            game.Press("Use");
            game.Run(1);
            Assert.False(tree.presents[i].spawned);
        }
        Assert.Empty(game.Problems);
    }
}
