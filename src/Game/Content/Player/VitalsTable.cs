namespace Quorin;

/// <summary>How fast a player gets hungry, thirsty and tired.</summary>
public static class VitalsTable
{
    /// <summary>A full stomach lasts 24 minutes, water 15.</summary>
    public static PlayerStatsSaveData Rates { get; } = new() { deathSpeed = 0.005f, hungerSpeed = 0.0007f, thirstSpeed = 0.0011f };
}
