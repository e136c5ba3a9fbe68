namespace Quorin.Tests;

public sealed class FriendTests
{
    [Fact]
    public void AFriendComesAboardByTheNumberOfTheGame()
    {
        using var crew = new Crew(2);
        crew.Host.Do(static () => Here.Game.PutStation<Chest>(BuildItemId.Chest));
        crew.Together();

        Assert.NotEmpty(Crew.RaftOf(crew.Host));
        Assert.Equal(Crew.RaftOf(crew.Host), Crew.RaftOf(crew.Guest));
        crew.Run(1);
        foreach (var peer in crew.Peers) Assert.Equal(2, peer.Get(static () => QuorinPlayerManager.Players.Count));
        Assert.Equal(GameState.InGame, crew.Guest.Get(static () => Here.Game.State));
        Assert.Empty(crew.Problems);
    }
}
