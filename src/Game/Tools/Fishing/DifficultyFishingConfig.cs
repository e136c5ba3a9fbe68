namespace Quorin.Weapons;

/// <summary>How hard a kind of fish is to land.</summary>
public sealed class DifficultyFishingConfig
{
    public string info = "";

    /// <summary>Metres a second, and metres to each side, that the mark in the ring moves; 0 keeps it still.</summary>
    public float movementSpeed;

    /// <summary>Seconds on one side.</summary>
    public float timeMoveAtSide = 4;

    /// <summary>The ring at the start, and when the fish is tired.</summary>
    public Vector3 startSizeFishingZone = new(3), endSizeFishingZone = new(1.5f);

    /// <summary>By which the ring shrinks in a second on the mark, and grows beside it.</summary>
    public Vector3 decreaseSizeSpeedFishingCatchZone = new(0.3f), increaseSizeSpeedFishingCatchZone = new(0.225f);

    /// <summary>How suddenly the fish turns, and how strongly it pulls.</summary>
    public float fishDirectionChangeSpeed = 1, fishSpeed = 1;
}
