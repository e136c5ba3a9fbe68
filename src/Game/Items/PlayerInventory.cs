namespace Quorin;

/// <summary>What a player carries.</summary>
public partial class PlayerInventory : Component;
