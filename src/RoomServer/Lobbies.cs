using Quorin.Engine;

namespace Quorin.RoomServer;

/// <summary>All rooms, and the lists of them that waiting guests see.</summary>
sealed class Lobbies(RoomServiceSettings settings, NetWriter message)
{
    readonly Dictionary<string, Room> rooms = [];
    readonly Dictionary<string, Dictionary<string, NetRoomEntry>> news = [];

    public void Join(Guest guest, string lobby)
    {
        guest.Lobby = lobby;
        WriteList(lobby, [.. rooms.Values.Where(room => room.Lobby == lobby && room.Visible).Select(room => room.LobbyEntry())]);
        guest.Send(message);
    }

    public void Enter(Guest guest, NetEntryRequest wish)
    {
        var error = TryEnter(guest, wish);
        if (error == NetRoomError.None) return;
        message.Begin(NetOp.EnterFailed);
        message.Short((short)error);
        guest.Send(message);
    }

    NetRoomError TryEnter(Guest guest, NetEntryRequest wish)
    {
        if (guest.Room is not null) return NetRoomError.NotAllowed;
        if (wish.MemberProperties.Size() > settings.MaxPropertyBytes || wish.RoomProperties.Size() > settings.MaxPropertyBytes)
            return NetRoomError.NotAllowed;

        var (room, error) = Choose(guest, wish);
        if (room is null) return error;

        room.Enter(guest, wish);
        guest.Lobby = null;
        Announce(room);
        return NetRoomError.None;
    }

    (Room?, NetRoomError) Choose(Guest guest, NetEntryRequest wish)
    {
        if (wish.Entry == NetEntry.Random)
        {
            var best = rooms.Values
                .Where(room => room.Matches(wish) && room.Refusal(guest.UserId, wish.ExpectedUsers) == NetRoomError.None)
                .MaxBy(room => room.TakenSeats);
            return (best, NetRoomError.NoMatch);
        }

        if (rooms.TryGetValue(wish.Room, out var known))
        {
            if (wish.Entry == NetEntry.Create) return (null, NetRoomError.NameTaken);
            var refusal = known.Refusal(guest.UserId, wish.ExpectedUsers);
            return (refusal == NetRoomError.None ? known : null, refusal);
        }

        if (wish.Entry == NetEntry.Join) return (null, NetRoomError.NotFound);
        if (rooms.Count >= settings.MaxRooms) return (null, NetRoomError.TooManyRooms);

        var name = wish.Room.Length > 0 ? wish.Room : Guid.NewGuid().ToString();
        return (rooms[name] = new Room(name, wish, settings, message), NetRoomError.None);
    }

    public void Leave(Guest guest)
    {
        if (guest.Room is not { } room) return;
        room.Leave(guest);
        if (room.IsEmpty) rooms.Remove(room.Name);
        Announce(room);
    }

    /// <summary>Changes are gathered, so that a busy lobby gets one list for many of them.</summary>
    public void Announce(Room room)
    {
        if (!news.TryGetValue(room.Lobby, out var changed)) news[room.Lobby] = changed = [];
        changed[room.Name] = room.LobbyEntry();
    }

    public void SendNews(IEnumerable<Guest> guests)
    {
        foreach (var (lobby, changed) in news)
        {
            WriteList(lobby, changed.Values);
            foreach (var guest in guests)
                if (guest.Lobby == lobby)
                    guest.Send(message);
        }
        news.Clear();
    }

    void WriteList(string lobby, IReadOnlyCollection<NetRoomEntry> entries)
    {
        message.Begin(NetOp.RoomList);
        message.Text(lobby);
        message.Count(entries.Count);
        foreach (var entry in entries) entry.Write(message);
    }
}
