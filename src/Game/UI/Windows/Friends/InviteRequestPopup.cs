namespace Quorin.UI.Windows;

/// <summary>A friend asks the player to come aboard.</summary>
public sealed class InviteRequestPopup : FriendQuestion
{
    string roomName = "", roomRegion = "";

    public void Init(string room, string region, string senderPlayerName)
    {
        (roomName, roomRegion) = (room, region);
        DescriptionTextField.Text = Texts.Get("Push/InviteRequestDescription", senderPlayerName);
        OpenWindow(null, InterfaceSound.Click);
    }

    protected override void Allow()
    {
        // The player may already be in a room. He has to leave it before he can join another one.
        if (Net.InRoom) LobbyController.Instance.Disconnect(WithoutRecconect: true, inOnceBlockOnDisconnected: false);
        LobbyController.Instance.ConnectAndJoinRoom(roomName, roomRegion);
    }
}
