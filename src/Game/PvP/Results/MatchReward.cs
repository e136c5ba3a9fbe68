namespace Quorin;

/// <summary>Adds a finished match to the player's profile and shows what it was worth.</summary>
public static class MatchReward
{
    public static void Show(PvPMode mode, PvPFinishMatchStatus status, MatchPlayerInfo own, string mvpPlayerUserId)
    {
        var profile = PvPProfileController.Instance;
        var isMVP = mvpPlayerUserId == Net.UserId;
        var before = profile.Profile.ProgressionPathCurrentXP;
        profile.OnFinishPvPMatch(mode, status == PvPFinishMatchStatus.Victory, own, isMVP);
        BaseUIManager.Instance.PvPFinishMatchPopup.Init(before, profile.Profile.ProgressionPathCurrentXP, mode, status, own.Kills, isMVP);
    }
}
