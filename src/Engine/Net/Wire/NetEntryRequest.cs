namespace Quorin.Engine;

/// <summary>A client's wish to enter a room, with what the room needs to know about it.</summary>
public sealed class NetEntryRequest
{
    public NetEntry Entry;
    public string Room = "", Lobby = "", NickName = "";
    public int MaxMembers;
    public bool Open = true, Visible = true;
    public string[] LobbyKeys = [], ExpectedUsers = [];

    /// <summary>The properties of a new room, or those a random one must have.</summary>
    public Dictionary<string, byte[]> RoomProperties = [];
    public Dictionary<string, byte[]> MemberProperties = [];

    public void Write(NetWriter to)
    {
        to.Byte((byte)Entry);
        to.Text(Room);
        to.Text(Lobby);
        to.Text(NickName);
        to.Byte((byte)MaxMembers);
        to.Flag(Open);
        to.Flag(Visible);
        to.Texts(LobbyKeys);
        to.Texts(ExpectedUsers);
        to.Properties(RoomProperties);
        to.Properties(MemberProperties);
    }

    public static NetEntryRequest Read(NetReader from) => new()
    {
        Entry = (NetEntry)from.Byte(),
        Room = from.Text(),
        Lobby = from.Text(),
        NickName = from.Text(),
        MaxMembers = from.Byte(),
        Open = from.Flag(),
        Visible = from.Flag(),
        LobbyKeys = from.Texts(),
        ExpectedUsers = from.Texts(),
        RoomProperties = from.Properties(),
        MemberProperties = from.Properties(),
    };
}
