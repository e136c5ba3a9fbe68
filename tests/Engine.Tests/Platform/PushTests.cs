namespace Quorin.Tests;

public sealed class PushTests
{
    static string received = "";

    [Fact]
    public void AMessageReachesAPlayerInAnotherRoomWithItsTrueSender()
    {
        using var group = new PeerGroup(2);
        group.Enter(group[0], "one");
        group.Enter(group[1], "two");
        group[1].Do(static () => Platform.Push.Received += data => received += Json.Write(data));

        group[0].Do(static () =>
        {
            Platform.Push.Send(new("nobody", new Dictionary<string, string>()));
            Net.Notify("peer1", "no table");
            Platform.Push.Send(new("peer1", new Dictionary<string, string> { ["senderId"] = "somebody else", ["roomName"] = "one" }));
        });

        group.Until(() => group[1].Get(static () => received) != "");
        Assert.Equal("""{"senderId":"peer0","roomName":"one"}""", group[1].Get(static () => received));
    }
}
