namespace Quorin.Engine;

/// <summary>A room as its lobby lists it. A removed one has ended or hidden itself.</summary>
public sealed record NetRoomInfo(
    string Name, int Members, int MaxMembers, bool Open, bool Visible, bool Removed, IReadOnlyDictionary<string, object?> Properties)
{
    internal static NetRoomInfo Read(NetReader from)
    {
        var entry = NetRoomEntry.Read(from);
        return new(entry.Name, entry.Members, entry.MaxMembers, entry.Open, entry.Visible, entry.Removed, NetProperties.Unpack(entry.Properties));
    }
}

/// <summary>Where a searched user is. The room's name is empty outside rooms.</summary>
public sealed record NetFriend(string UserId, bool Online, string Room);

/// <summary>The one answer to every wish to enter a room.</summary>
public sealed record NetRoomAnswer(NetRoomError Code)
{
    public bool Ok => Code == NetRoomError.None;

    public string Message => Code switch
    {
        NetRoomError.None => "",
        NetRoomError.NameTaken => "a room of this name exists",
        NetRoomError.NotFound => "there is no room of this name",
        NetRoomError.Full => "the room is full",
        NetRoomError.Closed => "the room is closed",
        NetRoomError.NoMatch => "no room fits",
        NetRoomError.TooManyRooms => "the service has no place for another room",
        NetRoomError.ConnectionLost => "the connection ended",
        _ => "the service refuses",
    };
}
