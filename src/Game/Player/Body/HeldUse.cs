namespace Quorin;

/// <summary>What the hands do with a tool while the player stands; each way has its own buttons.</summary>
public enum HeldUse
{
    /// <summary>Nothing, or the tool reads the keys itself.</summary>
    None,
    Thrust,
    Strike,
    Draw,
    Fire,
    Shine,
    Spray,
}
