namespace Quorin;

/// <summary>Brings players into the world.</summary>
public partial class PlayerSpawner : Component;
