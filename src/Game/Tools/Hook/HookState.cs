namespace Quorin.Weapons;

public enum HookState { None, Idle, Swing, PreThrow, Throw, PostThrow, RopePull, Die, WelcomeTradeRaft }
