namespace Quorin.Tests;

/// <summary>The first moments with a friend.</summary>
public sealed class MeetingTests
{
    [Fact]
    public void WhoeverIsAboardIsNotToldThatHeIsGoingOnline()
    {
        using var crew = new Crew(2).Together();
        Assert.All(crew.Peers, static peer => Assert.False(peer.Get(static () => Scene.All<Label>().Any(static label => label.Text == Texts.Get("Connection/NetworkConnection")))));
    }

    [Fact]
    public void AFriendWhoComesToAnIslandStepsAshoreBeforeTheHostsEyes()
    {
        using var crew = new Crew(2, debris: false);
        var number = crew.Open();
        crew.Host.Do(static () => ConsoleCommands.Run("island Island1"));
        crew.Until(() => IsAshore(crew.Host));
        crew.AskForPlace(crew.Guest, number);
        crew.Until(() => IsAshore(crew.Guest));
        crew.Run(1);

        Assert.All(crew.Peers, static peer =>
        {
            var (distance, angle, height) = peer.Get(static () =>
            {
                var (own, friend) = (Player.Instance.fpsController.Object, QuorinPlayerManager.Players.Find(static player => !player.IsLocal)!.fpsController.Object);
                var way = friend.Position - own.Position;
                return (way.Length(), float.RadiansToDegrees(MathF.Acos(Vector3.Dot(Vector3.Normalize(way with { Y = 0 }), own.Forward))), MathF.Abs(way.Y));
            });
            Assert.InRange(distance, 1.2f, 3);
            Assert.InRange(angle, 0, 40);
            Assert.InRange(height, 0, 0.8f);
        });
        Assert.Empty(crew.Problems);
    }

    static bool IsAshore(Peer peer) => peer.Get(static () => GameManager.Instance is { GameState: GameState.InGame } && IslandManager.Instance.CurrentIslandData.IsAlive());
}
