namespace Quorin.Weapons;

/// <summary>What a weapon that is swung or thrown is doing.</summary>
public enum MeleeState { None, Idle, Attack, Block }
