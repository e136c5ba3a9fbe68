using Quorin.Tests;

namespace Quorin.Engine.Tests;

public sealed class RoomTests
{
    [Fact]
    public void MembersMeetAndSeeEachOtherMove()
    {
        using var group = new PeerGroup(2).Together();
        var (host, guest) = (group[0], group[1]);
        foreach (var peer in group.Peers) peer.Do(static () => Net.Templates = new Templates());

        host.Do(static () => Net.Create("walker", new(1, 2, 3), Quaternion.Identity, "Ann"));
        group.Until(() => guest.Get(static () => Scene.FindObject("Ann") is not null));
        Assert.Equal(new Vector3(1, 2, 3), guest.Get(static () => Scene.FindObject("Ann")!.Position));
        Assert.False(guest.Get(static () => Scene.FindObject("Ann")!.Get<NetView>()!.IsMine));

        host.Do(static () => Scene.FindObject("Ann")!.Position = new(5, 2, 3));
        group.Until(() => guest.Get(static () => Scene.FindObject("Ann")!.Position.X) > 1);
        group.Until(() => guest.Get(static () => Scene.FindObject("Ann")!.Position.X) == 5);

        host.Do(static () => Net.Disconnect());
        group.Until(() => guest.Get(static () => Scene.FindObject("Ann") is null));
        Assert.Empty(host.Faults.Concat(guest.Faults));
    }
}
