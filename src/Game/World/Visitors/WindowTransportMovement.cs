namespace Quorin.AI.Transport;

/// <summary>Hours of the day between which one visit may be planned.</summary>
public sealed record WindowTransportMovement(float cycleDayBegin, float cycleDayEnd)
{
    public bool Holds(float hour) => cycleDayBegin <= hour && hour <= cycleDayEnd;
}
