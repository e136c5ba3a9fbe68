namespace Quorin;

/// <summary>How far the player has come in the calendar of gifts.</summary>
public sealed class DailySaveData
{
    public bool firstStart = true, canUserGetGift = true, userTakenDaily;
    public int currentRewardDay;
    public DateTime lastGiftDateTime, lastExitGameSession;
}
