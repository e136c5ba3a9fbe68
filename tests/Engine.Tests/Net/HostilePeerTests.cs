namespace Quorin.Tests;

public sealed class HostilePeerTests
{
    [Fact]
    public void WhoBreaksTheRulesIsDroppedAndTheRoomGoesOn()
    {
        using var group = new PeerGroup(2, new() { MessagesPerSecond = 100, MaxMessageBytes = 50_000 }).Together();
        (string Reason, Action<Stranger> Deed)[] deeds =
        [
            ("an unknown message", stranger => stranger.Send((NetOp)200, _ => { })),
            ("the message ends too early", stranger => stranger.Send(NetOp.SetRoom, _ => { })),
            ("a length is larger than the message", stranger => stranger.Send(NetOp.SetExpected, message => message.Count(int.MaxValue))),
            ("an object takes a place that is not its creator's", stranger => stranger.Send(NetOp.Create, message =>
            {
                message.Count(1);
                message.ViewId(1001);
            })),
            ("a message is too long", stranger => stranger.Send(NetOp.Raise, message => message.Raw(new byte[60_000]))),
            ("too many messages", stranger =>
            {
                for (var i = 0; i < 2000; i++) stranger.Send(NetOp.Clock, message => message.Int(0));
            }),
        ];
        foreach (var (reason, deed) in deeds)
        {
            using var stranger = new Stranger(group.Service.Port).Login($"stranger {reason}").Enter("room");
            deed(stranger);
            stranger.Wait(() => stranger.Dismissal is not null);
            Assert.Equal(reason, stranger.Dismissal);
        }

        // Nonsense that the service only passes on costs the receivers a line in the log.
        using var babbler = new Stranger(group.Service.Port).Login("babbler").Enter("room");
        babbler.Send(NetOp.Raise, message => message.Raw([1, 99, 99, 99]));
        babbler.Send(NetOp.Call, message => message.Raw([0, 1, 0, 200]));

        group.Until(() => group[0].Get(static () => Net.Members.Count) == 3);
        group[0].Do(static () => Net.SetNickName("Ann"));
        group.Until(() => group[1].Get(static () => Net.Master!.NickName) == "Ann");
        Assert.Empty(group.Peers.SelectMany(peer => peer.Faults));
    }

    [Fact]
    public void AUserIdBelongsToWhoClaimedItFirst()
    {
        using var group = new PeerGroup(1).Together();
        using var thief = new Stranger(group.Service.Port).Login("peer0");
        Assert.Equal("the user id belongs to somebody else", thief.Dismissal);

        using var guest = new Stranger(group.Service.Port);
        guest.Send(NetOp.EnterRoom, new NetEntryRequest { Room = "room" }.Write);
        guest.Wait(() => guest.Dismissal is not null);

        group.Run(0.5f);
        Assert.True(group[0].Get(static () => Net.InRoom));

        group[0].Do(static () => Net.Disconnect());
        group.Until(() => group[0].Get(static () => Net.State == NetState.Disconnected));
        group.Enter(group[0], "room");
    }
}
