namespace Quorin;

/// <summary>Whether matches are offered at all, and whether the player has been told of them.</summary>
public static class PvpAccessChecker
{
    public const string AlreadySeenPvPPromo = "ALREADY_SEEN_PVP_PROMO";

    public static bool PvpAccess { get; private set; }
    public static bool AlreadySeenPromo => PrefsStore.GetBool(AlreadySeenPvPPromo, false);

    public static void Init() => PvpAccess = RemoteConfig.GetBool("multiplayerEnable", false);
    public static void OnViewed() => z_SaveStore.Attempt(static () => PrefsStore.SetBool(AlreadySeenPvPPromo, true));
    public static bool CanShowPopup() => PvpAccess && !AlreadySeenPromo;
}
