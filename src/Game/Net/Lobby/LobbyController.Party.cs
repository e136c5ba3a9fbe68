namespace Quorin;

// Parties that gather before a match.
public partial class LobbyController
{
    /// <summary>What is fought in this room. Its properties know it, whoever is master now.</summary>
    public static PvPMode RoomMode =>
        PropertyOf(RoomPropertiesForLobby.PvPMode) is int mode && Enum.IsDefined((PvPMode)mode) ? (PvPMode)mode : Instance.CurrentPvPMode;

    /// <summary>Text for a friend to enter where games are joined.</summary>
    public static string GetPartyInvitation() => $"{Net.Room?.Name} {Net.Region}";

    public static bool HasPartyParams(string text, out string roomName, out string region)
    {
        (roomName, region) = ("", "");
        if (text.Trim().Split(' ') is not [var room, var place] || !IsPartyName(room) || !AllRegions.Contains(place)) return false;

        (roomName, region) = (room, place);
        return true;
    }

    public PvPManagerUI GetPvPManagerUI()
    {
        if (PvPManagerUI.Instance is { } present) return present;

        Ui.MainMenuWindow.CloseWindow();
        GameManager.Instance.MainMenuLookAtPoint.SetEnabled(false);
        var screen = Ui.Object.Window(new PvPManagerUI(), WindowOrder.Menu);
        screen.OpenWindow();
        return screen;
    }

    /// <summary>The party sees what its leader chooses.</summary>
    public void ChoosePvPMode(PvPMode mode)
    {
        CurrentPvPMode = mode;
        if (IsPartyRoom && Net.IsMaster) SetRoomCustomProperties();
    }

    void OnJoinedToPvP()
    {
        if (IsPartyRoom && !Net.IsMaster) GetPvPManagerUI().InitJoinParty();
    }

    static bool IsPartyName(string name) =>
        name.StartsWith(PVP_PARTY_ROOM_NAME, StringComparison.Ordinal) && name[PVP_PARTY_ROOM_NAME.Length..].Split('_') is [{ Length: > 0 } hash, { Length: > 0 } number]
        && hash.All(char.IsAsciiDigit) && number.All(char.IsAsciiDigit);
}
