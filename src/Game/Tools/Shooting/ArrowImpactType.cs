namespace Quorin.Weapons;

/// <summary>What a projectile has stuck in.</summary>
public enum ArrowImpactType { None, Wood, Stone, Metal }
