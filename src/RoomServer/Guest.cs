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
    Allowance objects = new(settings.ObjectsPerSecond);

    public NetPeer Peer => peer;

    /// <summary>Empty until the client has proved who it is.</summary>
    public string UserId = "";
    public bool IsKnown => UserId.Length > 0;

    /// <summary>It sends and receives notices, asks about friends and does nothing else; the same user may have a full line beside it.</summary>
    public bool IsMailbox;

    public string? Lobby;

    public Room? Room;
    public int Number, Seat;
    public string NickName = "";
    public Dictionary<string, byte[]> Properties = [];

    public bool MaySend(int length) => messages.Take(1) && bytes.Take(length);
    public bool MayCreate() => objects.Take(1);

    public Outbox Outbox { get; } = new(peer, settings);

    /// <param name="from">Whose words they are; without anybody the service's own.</param>
    public void Send(NetWriter message, Guest? from = null) => Outbox.Send(message, from);

    /// <summary>A small question with a large answer costs whoever asks as much as the answer.</summary>
    public void Answer(NetWriter message)
    {
        if (!bytes.Take(message.Length)) throw new NetFormatException("too many questions");
        Send(message);
    }

    public void WriteTo(NetWriter to)
    {
        to.Int(Number);
        to.Byte((byte)Seat);
        to.Text(UserId);
        to.Text(NickName);
        to.Properties(Properties);
    }
}
