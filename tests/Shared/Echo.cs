using System.Net;
using LiteNetLib;
using LiteNetLib.Utils;

namespace Quorin.Tests;

/// <summary>
/// Asks the room service whether it has come as far as the players. On a busy machine their frames would otherwise run away
/// from the network, and games would give up on answers that are under way.
/// </summary>
sealed class Echo : IDisposable
{
    const int MostMilliseconds = 1000;

    readonly NetManager socket;
    readonly NetDataWriter question = new();
    readonly IPEndPoint service;
    readonly SemaphoreSlim answers = new(0);
    bool isLost;

    public Echo(int servicePort)
    {
        service = new(IPAddress.Loopback, servicePort);
        question.Put((byte)0);
        var listener = new EventBasedNetListener();
        listener.NetworkReceiveUnconnectedEvent += (_, _, _) => answers.Release();
        socket = new(listener) { UnconnectedMessagesEnabled = true, UnsyncedEvents = true };
        socket.Start();
    }

    public void Ask() => socket.SendUnconnectedMessage(question, service);

    /// <summary>A service that has been stopped keeps nobody waiting a second time.</summary>
    public void Await()
    {
        if (!isLost) isLost = !answers.Wait(MostMilliseconds);
    }

    public void Dispose()
    {
        socket.Stop();
        answers.Dispose();
    }
}
