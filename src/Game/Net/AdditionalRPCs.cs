namespace Quorin;

/// <summary>What a player's actions tell the others.</summary>
public partial class AdditionalRPCs : Component;
