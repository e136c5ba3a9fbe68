namespace Quorin;

public sealed class HalloweenEventData : SeasonModel
{
    public bool canUserGetGift = true;

    /// <summary>Of the last gift; 0 when there was none.</summary>
    public int lastYearEvent;
}
