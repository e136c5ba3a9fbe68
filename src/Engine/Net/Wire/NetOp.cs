namespace Quorin.Engine;

/// <summary>The first byte of every message between client and room service.</summary>
public enum NetOp : byte
{
    // The connection
    Challenge = 1, Login, Welcome, Clock,
    // The lobby
    JoinLobby, RoomList, FindFriends, Notify,
    // The way in and out of a room
    EnterRoom, EnterFailed, RoomObjects, Entered, LeaveRoom, MemberEntered, MemberLeft, SetRoom, SetExpected, SetMember,
    // Inside a room: passed on with the sender's number and the time
    Create, Destroy, DestroyAll, Call, Stream, Raise,
    // Logs in only for notices and for questions about friends
    Listen,
}

/// <summary>How a client asks for a room.</summary>
public enum NetEntry : byte { Create, Join, JoinOrCreate, Random }

/// <summary>Who receives a call.</summary>
public enum NetTarget : byte { Others, Master, Owner, Member }

/// <summary>Why a room was not entered.</summary>
public enum NetRoomError : short { None, NameTaken, NotFound, Full, Closed, NoMatch, TooManyRooms, NotAllowed, ConnectionLost }
