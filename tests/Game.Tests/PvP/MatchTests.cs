namespace Quorin.Tests;

public class MatchTests
{
    [Fact]
    public void ScriptedPlayersFightToTheEndAndAgreeOnIt()
    {
        using var arena = new Arena(PvPMode.DM, 3);
        foreach (var peer in arena.Peers) peer.Do(static () =>
        {
            PvPGameMode.Instance.MatchLimits.Kills = 2;
            ScriptedFighter.Add();
        });
        arena.Until(() => arena.Peers.All(static peer => peer.Get(static () => PvPGameMode.Instance.isMatchOver)));
        Assert.Single(arena.Peers.Select(Table).Distinct());

        arena.Until(() => arena.Peers.All(static peer => peer.Get(static () => Here.Game.Ui.PvPFinishMatchPopup.isOpen)));
        Assert.Equal(1, arena.Peers.Sum(static peer => peer.Get(static () => PvPProfileController.Instance.Profile.DMWins)));
        Assert.Equal(1, arena.Peers.Sum(static peer => peer.Get(static () => PvPProfileController.Instance.Profile.MVP)));
        Assert.Empty(arena.Problems);
    }

    static string Table(Peer peer) => peer.Get(static () => string.Join('\n', PvPGameMode.Instance.Scores.Select(static score => $"{score.Key} {score.Value}")) + PvPGameMode.Instance.winnerTeamId);
}
