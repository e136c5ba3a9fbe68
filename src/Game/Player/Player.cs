namespace Quorin;

/// <summary>A player's character.</summary>
public partial class Player : LocalSingleton<Player>;
