namespace Quorin;

/// <param name="Duration">Seconds that each dose adds.</param>
/// <param name="Damage">Damage per tick. For players in hundredths of full health.</param>
public sealed record PoisonBuffConfig(float Duration, float Damage, float TickTime);
