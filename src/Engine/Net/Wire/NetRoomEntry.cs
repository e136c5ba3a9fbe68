namespace Quorin.Engine;

/// <summary>One line of a lobby's room list, as it travels.</summary>
public sealed class NetRoomEntry
{
    public string Name = "";
    public int Members, MaxMembers;
    public bool Open, Visible, Removed;
    public Dictionary<string, byte[]> Properties = [];

    public void Write(NetWriter to)
    {
        to.Text(Name);
        to.Flag(Removed);
        if (Removed) return;
        to.Byte((byte)Members);
        to.Byte((byte)MaxMembers);
        to.Flag(Open);
        to.Flag(Visible);
        to.Properties(Properties);
    }

    public static NetRoomEntry Read(NetReader from)
    {
        var entry = new NetRoomEntry { Name = from.Text(), Removed = from.Flag() };
        if (entry.Removed) return entry;
        entry.Members = from.Byte();
        entry.MaxMembers = from.Byte();
        entry.Open = from.Flag();
        entry.Visible = from.Flag();
        entry.Properties = from.Properties();
        return entry;
    }
}
