namespace Quorin.Weapons;

public enum BaitState { None, Idle, Swing, PreThrow, Throw, PostThrow, Die }
