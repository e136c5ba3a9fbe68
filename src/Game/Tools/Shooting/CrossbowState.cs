namespace Quorin.Weapons;

public enum CrossbowState { None, Idle, Shoot, Block }
