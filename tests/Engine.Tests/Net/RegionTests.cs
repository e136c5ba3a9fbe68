using System.Net;
using System.Net.Sockets;
using Quorin.RoomServer;

namespace Quorin.Tests;

public sealed class RegionTests
{
    static int FreePort()
    {
        using var socket = new UdpClient(new IPEndPoint(IPAddress.Loopback, 0));
        return ((IPEndPoint)socket.Client.LocalEndPoint!).Port;
    }

    static void StepUntil(Func<bool> isSo, params Peer[] peers)
    {
        for (var i = 0; i < 30_000 && !isSo(); i++)
        {
            foreach (var peer in peers) peer.Frame();
            Thread.Sleep(2);
        }
        Assert.True(isSo());
    }

    static void Connect(Peer peer, string region) => peer.Do(static (name, region) =>
    {
        Net.StartLocalService = port => new RoomService(new() { Port = port });
        Net.UserId = name;
        Assert.True(Net.Connect(region));
    }, peer.Name, region);

    [Fact]
    public void TheFirstCopyOnAMachineOpensTheRoomsForTheOthers()
    {
        var settings = $$"""{ "Regions": { "home": "127.0.0.1:{{FreePort()}}" } }""";
        using var first = new Peer("first", settings);
        using var second = new Peer("second", settings);
        Assert.False(first.Get(static () => Net.Connect("example.org:1")));

        Connect(first, "home");
        StepUntil(() => first.Get(static () => Net.State == NetState.Connected), first);
        Connect(second, "home");
        StepUntil(() => second.Get(static () => Net.State == NetState.Connected), first, second);
        Assert.Equal("home", second.Get(static () => Net.Region));
    }

    [Fact]
    public void TheRegionThatAnswersFirstIsChosenAndRemembered()
    {
        using var service = new RoomService(new() { Port = 0 });
        using var peer = new Peer("peer", $$"""{ "Regions": { "far": "127.0.0.1:{{FreePort()}}", "near": "127.0.0.1:{{service.Port}}" } }""");
        Connect(peer, "");
        StepUntil(() => peer.Get(static () => Net.State == NetState.Connected), peer);
        Assert.Equal("near near", peer.Get(static () => $"{Net.Region} {Net.Regions.Best}"));

        peer.Do(static () => Net.Regions.ForgetBest());
        Assert.Equal("", peer.Get(static () => Net.Regions.Best));
    }

    [Fact]
    public void WhereNobodyAnswersTheAttemptEndsOnce()
    {
        using var peer = new Peer("peer", $$"""{ "Regions": { "none": "127.0.0.1:{{FreePort()}}" } }""");
        peer.Do(static () =>
        {
            Diary.Open();
            Net.UserId = "peer";
            Net.Connect("none");
        });
        StepUntil(() => peer.Get(static () => Diary.Text) == "closed Disconnected False", peer);
    }
}
