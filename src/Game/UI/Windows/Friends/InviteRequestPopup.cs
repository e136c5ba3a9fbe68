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
        // From one friend's raft to another's: the first must know that its guest leaves.
        if (Net.InRoom) LobbyController.Instance.Disconnect(WithoutRecconect: true, inOnceBlockOnDisconnected: false);
        LobbyController.Instance.ConnectAndJoinRoom(roomName, roomRegion);
    }
}
