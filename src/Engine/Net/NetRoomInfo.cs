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
