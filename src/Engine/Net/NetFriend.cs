namespace Quorin.Engine;

/// <summary>Where a searched user is. The room's name is empty outside rooms.</summary>
public sealed record NetFriend(string UserId, bool Online, string Room, string Region)
{
    internal static NetFriend[] ReadAll(NetReader from, string region)
    {
        var friends = new NetFriend[from.Count()];
        for (var i = 0; i < friends.Length; i++) friends[i] = new(from.Text(), from.Flag(), from.Text(), region);
        return friends;
    }
}
