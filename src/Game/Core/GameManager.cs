namespace Quorin;

/// <summary>Knows what the player is doing and switches it.</summary>
public partial class GameManager : SimpleSingleton<GameManager>;
