using Quorin.Engine;

namespace Quorin.RoomServer;

/// <summary>Everything an operator may want to change. The program reads it from a JSON file.</summary>
public sealed class RoomServiceSettings
{
    public const string UsualIdentityFile = "roomUsers.txt";

    /// <summary>0 takes any free port.</summary>
    public int Port { get; set; } = 5090;

    public int MaxConnections { get; set; } = 2000;

    /// <summary>A house or a school may share one address. Every player has up to two connections.</summary>
    public int MaxConnectionsPerAddress { get; set; } = 64;

    public int MaxRooms { get; set; } = 1000;

    /// <summary>Objects of the room itself, which its master makes, and those of each other member.</summary>
    public int MaxObjectsPerRoom { get; set; } = 5000;
    public int MaxObjectsPerMember { get; set; } = 500;
    public int MaxObjectBytes { get; set; } = 1 << 14;
    public int MaxObjectBytesPerOwner { get; set; } = 4 << 20;

    public int MaxMessageBytes { get; set; } = NetRules.MaxMessageBytes;
    public int MaxPropertyBytes { get; set; } = 1 << 16;

    /// <summary>Everybody in a lobby gets what its rooms show there.</summary>
    public int MaxListedBytes { get; set; } = 2048;

    /// <summary>What one client may send, and be answered, in the long run. A tenfold burst is allowed: a host hands its whole world over at once.</summary>
    public int MessagesPerSecond { get; set; } = 1000;
    public int BytesPerSecond { get; set; } = 2 << 20;

    /// <summary>So much of one sender may wait for a client before what others say passes it.</summary>
    public int FairBytes { get; set; } = 1 << 19;

    /// <summary>Beyond so much a sender's messages to that client are lost.</summary>
    public int MaxWaitingBytes { get; set; } = 20 << 20;

    public int SilenceSeconds { get; set; } = 10;

    /// <summary>Objects that one member makes, in the long run and tenfold at once. The master brings whole islands.</summary>
    public int ObjectsPerSecond { get; set; } = 20;

    /// <summary>Where claimed user ids are kept. Without a file they are forgotten when the service ends, and whoever comes first may claim them anew. The program keeps one among the player's own files unless another is named.</summary>
    public string? IdentityFile { get; set; }
}
