namespace Quorin;

/// <summary>Boosters and purchases.</summary>
public class ShopManager : SimpleSingleton<ShopManager>
{
    const string ExpiredKey = "expBoostExpired", MultiplyKey = "expBoostExpiredMult";

    /// <summary>The booster's multiplier or its end has changed.</summary>
    public static event Action? ExperienceMultiplayerChanged;

    /// <summary>Unix seconds; boosters belong to the device, not to a world.</summary>
    public int ExpBoostExpired
    {
        get => Storage.Preferences.GetInt(ExpiredKey);
        set => Storage.Preferences.SetInt(ExpiredKey, value);
    }

    public int ExpBoostMultiply
    {
        get => Storage.Preferences.GetInt(MultiplyKey, 1);
        set => Storage.Preferences.SetInt(MultiplyKey, value);
    }

    static int Now => (int)DateTimeOffset.UtcNow.ToUnixTimeSeconds();

    /// <summary>A second booster adds its time to the first.</summary>
    public void SetExpirienceMultiplayer(int expMult, int seconds)
    {
        ExpBoostExpired = seconds + Math.Max(ExpBoostExpired, Now);
        ExpBoostMultiply = expMult;
        OnExperienceMultiplayerChanged();
    }

    public void CheckBoosterTime()
    {
        if (Now >= ExpBoostExpired) ExpBoostMultiply = 1;
        OnExperienceMultiplayerChanged();
    }

    public int GetLocalExpMultiplayer() => Now < ExpBoostExpired ? ExpBoostMultiply : 1;
    public int GetExpMultiplayer() => SaveLoadManager.Instance?.SavingData.gameConfig is { UnlockAllLevels: true }
        ? 1
        : Math.Max(GetLocalExpMultiplayer(), GetRoomExpMultiplayer());
    public int GetExpBoostExpired() => GetRoomExpMultiplayer() > GetLocalExpMultiplayer() ? RoomBooster.End : ExpBoostExpired;

    public int GetPrice_UnlockedSlot() => 320;

    static (int Multiplier, int End) RoomBooster => QuorinPlayerManager.Instance?.BestBooster ?? default;
    static int GetRoomExpMultiplayer() => Now < RoomBooster.End ? RoomBooster.Multiplier : 1;

    public static void OnExperienceMultiplayerChanged() => ExperienceMultiplayerChanged?.Invoke();
}
