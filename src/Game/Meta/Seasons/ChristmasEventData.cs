namespace Quorin;

public sealed class ChristmasEventData : SeasonModel
{
    public bool showInfoChristmasTree, startEventWindowShowed, unlockFreeCustomization;

    /// <summary>As the device writes dates; empty before the first page.</summary>
    public string lastTakeRouteListDate = "";

    /// <summary>Pages that wait for the player, one a day.</summary>
    public int leftChristmasRouteList;

    // Kept for older files.
    public bool overrideDate;
    public float dateBegin, dateEnd;

    /// <summary>The next holiday begins anew. Blueprints stay.</summary>
    public void SoftReset()
    {
        unlockFreeCustomization = showInfoChristmasTree = startEventWindowShowed = false;
        (lastTakeRouteListDate, leftChristmasRouteList) = ("", 0);
    }
}
