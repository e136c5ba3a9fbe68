namespace Quorin.Tests;

public sealed class FlowTests
{
    [Fact]
    public void A_new_game_begins_on_one_floor()
    {
        using var game = Playthrough.NewRaft();

        var floor = Assert.Single(game.World.floors);
        Assert.Equal(new Vector3(0, 1, 0), floor.position);
        Assert.Equal((0, -1, 1), (floor.id, floor.pid, game.World.floorLastId));
        Assert.Empty(game.Problems);
    }
}
