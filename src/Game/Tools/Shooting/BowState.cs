namespace Quorin.Weapons;

public enum BowState { None, Idle, AttackingStart, AttackLoop, AttackEnd, Block }
