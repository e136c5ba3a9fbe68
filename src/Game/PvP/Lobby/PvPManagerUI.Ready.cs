namespace Quorin.UI.Windows;

// The party sets out when all its members want to.
public sealed partial class PvPManagerUI
{
    /// <summary>The player has asked for a match and not taken it back.</summary>
    static bool IsReady => Net.Me.Properties.GetValueOrDefault(nameof(PlayerPropertiesForPvP.ReadyState)) is true;

    public void Button_SearchGame()
    {
        InterfaceSound.Click();
        SetReady(true);
        ShowSearch();
        SelectFirst(CancelSearchButton);
    }

    public void Button_CancelSearchGame()
    {
        InterfaceSound.Click();
        if (isloadGameInProgress) return;

        var isBetweenRooms = !Net.InRoom;
        SetReady(false);
        ShowSearch();
        SelectFirst(SearchGameButton);
        // In a room the others hear of it, and the answer comes with theirs.
        if (isBetweenRooms) InitParty();
    }

    static void SetReady(bool isOn) =>
        Net.SetMyProperties(new Dictionary<string, object?> { [nameof(PlayerPropertiesForPvP.ReadyState)] = isOn });

    void OnPlayerPropertiesUpdate(NetMember player, IReadOnlyDictionary<string, object?> changes)
    {
        UpdateExpectedUsers();
        UpdateReadyState(IsPartyPlayers(player.UserId, Net.UserId) && changes.GetValueOrDefault(nameof(PlayerPropertiesForPvP.ReadyState)) is false);
    }

    void UpdateReadyState(bool cancelReady)
    {
        readyPlayers =
        [
            .. Net.Members.Where(member => IsPartyPlayers(member.UserId, Net.UserId) && member.Properties.GetValueOrDefault(nameof(PlayerPropertiesForPvP.ReadyState)) is true)
                .Select(static member => member.UserId),
        ];
        UpdateViewReadinessCheck();
        if (LobbyController.IsPartyRoom) ReadinessCheck();
        if (!cancelReady || isloadGameInProgress) return;

        if (IsPartyLeader)
        {
            if (isSearchInProgress || LobbyController.IsMatchRoom) InitParty();
        }
        else if (LobbyController.IsMatchRoom) FollowLeader();
    }

    /// <summary>Nobody sets out while a place is kept for a friend.</summary>
    void ReadinessCheck()
    {
        if (!Net.IsMaster || readyPlayers.Count < Net.Members.Count || Seats.Any(static seat => seat.Invite!.IsWaiting)) return;

        Net.Raise(SearchGameLeaderEvent);
        // Friends who follow at once must not seem to leave the party.
        SetSearchInProgress(true);
    }
}
