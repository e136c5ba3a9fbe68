namespace Quorin.Weapons;

public enum ProjectileType { None, Normal, Poison }
