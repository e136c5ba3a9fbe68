namespace Quorin;

/// <summary>What a player's body is doing. Peers know it by number.</summary>
public enum PlayerState { None, Stay, Sit, Sleep, Swimming, Fly }
