namespace Quorin.UI;

/// <summary>Tells friends where to find a world.</summary>
static class RoomInvitation
{
    public static void CopyId(int slot) => LobbyController.Instance.GetBestRegion(region =>
    {
        Clipboard.Write(LobbyController.GetInviteID(LobbyController.UserHash, slot, region));
        TellCopied();
    });

    /// <summary>A desktop shares by the clipboard, so that is what the player is told.</summary>
    public static void Share(string roomName) => LobbyController.Instance.GetBestRegion(region =>
    {
        LobbyController.Instance.ShareInviteToRoom(roomName, region);
        TellCopied();
    });

    static void TellCopied()
    {
        if (TopMessagingInfoController.HasInstance) TopMessagingInfoController.Instance.ShowMessage_MainMenu(Texts.Get("TopMessages/IdRoomCopied"));
    }
}
