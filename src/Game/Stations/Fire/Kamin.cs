namespace Quorin;

/// <summary>The fire of a stove.</summary>
public sealed class Kamin : Component
{
    public int woodCapacity;

    /// <summary>Seconds of fire left.</summary>
    public float timerFire;
    public bool lastFrameFired;
}
