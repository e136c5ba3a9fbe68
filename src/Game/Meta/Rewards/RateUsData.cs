namespace Quorin;

public sealed class RateUsData
{
    /// <summary>Nobody asks any more: the player has rated, or closed the question three times.</summary>
    public bool rated;

    /// <summary>Seconds.</summary>
    public float totalTimePlayed, nextShowPopup = RateUsManager.DELAY_BETWEEN_POPUPS;
    public bool playerReachedLevel, needCountingTime = true;
}
