namespace Quorin.UI;

/// <summary>A place beside the leader: free, kept for a friend who was invited, or held by a member.</summary>
public sealed class PvPPartyInviteButton : Component
{
    public PvPManagerUI PvPManagerUI = null!;
    public Button MainButton = null!;
    public Label Caption = null!;

    /// <summary>Above 0 while the place is kept for somebody who is not here yet.</summary>
    float partyMemberWaitingTime, partyMemberWaitingTimeElapsed;

    public string PartyMemberUserId { get; private set; } = "";
    public bool IsWaiting => partyMemberWaitingTime > 0;
    int SecondsLeft => (int)MathF.Ceiling(partyMemberWaitingTime - partyMemberWaitingTimeElapsed);

    public bool IsWaitingForPartyMember() => PartyMemberUserId.Length > 0;

    public void LockAtTime(float inPartyMemberWaitingTime, string userId)
    {
        PartyMemberUserId = userId;
        if (userId.Length == 0)
        {
            Clear();
            return;
        }
        (partyMemberWaitingTime, partyMemberWaitingTimeElapsed) = (inPartyMemberWaitingTime, 0);
        PvPManagerUI.UpdateButtons();
        PvPManagerUI.UpdatePartyExpectedUsers();
    }

    public void Clear()
    {
        (PartyMemberUserId, partyMemberWaitingTime) = ("", 0);
        PvPManagerUI.UpdateButtons();
        PvPManagerUI.UpdatePartyExpectedUsers();
    }

    /// <summary>True when the place was kept for him.</summary>
    public bool OnEnteredUser(string userId)
    {
        if (PartyMemberUserId != userId) return false;

        ForceEnterUser(userId);
        return true;
    }

    public void ForceEnterUser(string userId)
    {
        (PartyMemberUserId, partyMemberWaitingTime) = (userId, 0);
        PvPManagerUI.UpdateButtons();
    }

    /// <summary>True when the place was his.</summary>
    public bool OnLeftUser(string userId)
    {
        if (PartyMemberUserId != userId) return false;

        Clear();
        return true;
    }

    public void SetSearchInProgress(bool state) => MainButton.Interactable = !state && PartyMemberUserId.Length == 0;

    protected override void OnFrame()
    {
        if (IsWaiting) Caption.SetKey("Arena/Awaited", SecondsLeft);
        else Caption.Key = "PauseWindow/Invite";
        if (!IsWaiting) return;

        partyMemberWaitingTimeElapsed += Time.UnscaledDelta;
        if (partyMemberWaitingTimeElapsed >= partyMemberWaitingTime) Clear();
    }
}
