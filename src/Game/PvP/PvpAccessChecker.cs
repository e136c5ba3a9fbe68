namespace Quorin;

/// <summary>Whether matches are offered at all.</summary>
public static class PvpAccessChecker
{
    public static bool PvpAccess { get; private set; }

    public static void Init() => PvpAccess = RemoteConfig.GetBool("multiplayerEnable", false);
    public static bool CanShowPopup() => PvpAccess && !Storage.Preferences.Has("ALREADY_SEEN_PVP_PROMO");
}
