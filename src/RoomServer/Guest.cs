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

    /// <summary>It sends and receives notices, asks about friends and does nothing else; the same user may have a full line beside it.</summary>
    public bool IsMailbox;

    public string? Lobby;

    public Room? Room;
    public int Number, Seat;
    public string NickName = "";
    public Dictionary<string, byte[]> Properties = [];

    public bool MaySend(int length) => messages.Take(1) && bytes.Take(length);

    /// <summary>More waits for it than it can take. Nothing is added until it is let go.</summary>
    public bool IsTooSlow { get; private set; }

    public void Send(NetWriter message)
    {
        IsTooSlow |= peer.GetPacketsCountInReliableQueue(0, true) > settings.MaxWaitingPackets;
        if (!IsTooSlow) peer.Send(message.Written, 0, DeliveryMethod.ReliableOrdered);
    }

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
