namespace Quorin;

/// <summary>The connection to other players.</summary>
public partial class LobbyController : SimpleSingleton<LobbyController>
{
    public const string PvPLobbyName = "PvPLobby";
    const string CurrentSceneProperty = "curScn";

    public bool WasInRoom, WasMasterClient, WasInPvP;
    public bool TryReconnect = true;

    /// <summary>A room is joined during the film of a new game.</summary>
    public static bool FromCutscene { get; set; }
    public static bool IsNewGameOnline { get; set; }
    public static string NewGameRoomName { get; private set; } = "";

    /// <summary>Players who are alone are not sent offline meanwhile.</summary>
    public static bool PreventDisconnectTimeout { get; set; }

    public static event Action<NetMember>? PlayerEnteredRoom;
    public static event Action<NetMember>? PlayerLeftRoom;

    public static bool IsPvPRoom => Net.InRoom && Net.Room?.Lobby == PvPLobbyName;
    public static bool IsDefaultRoom => Net.InRoom && Net.Room?.Lobby != PvPLobbyName;
    public static bool IsIslandScene => Scene.Active.Name.Contains("island", StringComparison.OrdinalIgnoreCase);
    public static bool IsInCutScene => Scene.Active.Name.Contains("Cut_Scene");

    /// <summary>The same for one user on every machine, and short enough to be read out.</summary>
    public static uint UserHash => Hash(Net.UserId);

    public static string GetCurrentSceneNameOnMaster() =>
        Net.InRoom && Net.Room!.Properties.TryGetValue(CurrentSceneProperty, out var name) ? name as string ?? "" : "";

    public static string GetRoomName(int saveSlotIndex) => $"ID{UserHash}{saveSlotIndex:D2}";

    public static bool IsNetworkGO(SceneObject? o) => o.OrNull()?.Get<NetView>() is { ViewId: > 0, InstantiationId: > 0 };

    public bool HasInternet() => Platform.Device.IsOnline;
    public void SetAuthUserId(string UserId) => Net.UserId = UserId;

    public void NewGameIsOnline(string roomName)
    {
        IsNewGameOnline = true;
        NewGameRoomName = roomName;
    }

    public void Disconnect(bool WithoutRecconect, bool inOnceBlockOnDisconnected)
    {
        if (WithoutRecconect) TryReconnect = false;
        Net.Disconnect();
    }

    public void OnJoinedRoomFromCutscene() { }
    public void PlayerActivate() { }

    protected override void OnEnabled()
    {
        Net.MemberEntered += TellEntered;
        Net.MemberLeft += TellLeft;
    }

    protected override void OnDisabled()
    {
        Net.MemberEntered -= TellEntered;
        Net.MemberLeft -= TellLeft;
    }

    protected override void OnFrame()
    {
        if (!Net.InRoom) return;

        (WasInRoom, WasMasterClient, WasInPvP) = (true, Net.IsMaster, IsPvPRoom);
    }

    static void TellEntered(NetMember member) => PlayerEnteredRoom?.Invoke(member);
    static void TellLeft(NetMember member) => PlayerLeftRoom?.Invoke(member);

    static uint Hash(string text) => text.Aggregate(0u, (hash, c) => unchecked(c + hash * 1664525 + 1013904223));
}
