using System.Security.Cryptography;
using LiteNetLib;
using Quorin.Engine;

namespace Quorin.RoomServer;

/// <summary>One connected client.</summary>
sealed class Guest(NetPeer peer, RoomServiceSettings settings)
{
    public readonly long ConnectedAt = Environment.TickCount64;
    public readonly byte[] Challenge = RandomNumberGenerator.GetBytes(32);

    Allowance messages = new(settings.MessagesPerSecond);
    Allowance bytes = new(settings.BytesPerSecond);

    public NetPeer Peer => peer;

    /// <summary>Empty until the client has proved who it is.</summary>
    public string UserId = "";
    public bool IsKnown => UserId.Length > 0;

    public string? Lobby;

    public Room? Room;
    public int Number, Seat;
    public string NickName = "";
    public Dictionary<string, byte[]> Properties = [];

    public bool MaySend(int length) => messages.Take(1) && bytes.Take(length);

    public void Send(NetWriter message) => peer.Send(message.Written, 0, DeliveryMethod.ReliableOrdered);

    public void WriteTo(NetWriter to)
    {
        to.Int(Number);
        to.Byte((byte)Seat);
        to.Text(UserId);
        to.Text(NickName);
        to.Properties(Properties);
    }
}
