namespace Quorin;

// Bringing friends into a world.
public partial class LobbyController
{
    /// <summary>Empty: the region used last, or the nearest one.</summary>
    public void Connect(string region) => Net.Connect(region);

    /// <summary>Not answered without a connection.</summary>
    public void GetBestRegion(Action<string> callback)
    {
        if (HasInternet()) callback(Net.Region.Length > 0 ? Net.Region : Net.Regions.Best);
    }

    public void CreateRoom(string roomName) => Net.JoinOrCreateRoom(roomName, new NetRoomOptions { MaxMembers = 5 });

    /// <summary>The room's name with its region as two digits: all a friend has to type.</summary>
    public static string GetInviteID(uint userHash, int slot, string region) =>
        $"ID{userHash}{slot:D2}{Net.Regions.Available.ToList().IndexOf(region):D2}";

    public void ShareInviteToRoom(string roomName, string region) =>
        Platform.Shell.Share($"/invite?room_id={Uri.EscapeDataString(roomName)}&room_region={Uri.EscapeDataString(region)}");
}
