namespace Quorin;

/// <summary>Somebody met in a room, as far as is known from here. The members' names are those of the file.</summary>
public sealed class FriendData
{
    public string UserId = "";
    public bool IsOnline;

    /// <summary>Empty outside rooms.</summary>
    public string Room = "";
    public string NickName = "";
    public string PushUserId = "";

    /// <summary>The id in a store; 0 when none was seen.</summary>
    public ulong StoreUserId;

    /// <summary>Where the friend was last seen.</summary>
    public string LastRegion = "";

    public void Reset() => (IsOnline, Room) = (false, "");

    public void UpdateData(NetFriend found)
    {
        (IsOnline, Room) = (found.Online, found.Room);
        if (IsOnline) LastRegion = found.Region;
    }

    public void UpdateData(NetMember member)
    {
        (UserId, IsOnline, StoreUserId) = (member.UserId, true, FriendListController.GetStoreUserId(member));
        if (member.Properties.GetValueOrDefault(nameof(PushUserId)) is string push) PushUserId = push;
        if (FriendListController.GetNickName(member) is { Length: > 0 } name) NickName = name;
        LastRegion = LobbyController.GetCurrentRegion();
    }
}
