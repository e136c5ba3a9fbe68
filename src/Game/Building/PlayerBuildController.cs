namespace Quorin;

/// <summary>Places pieces for a player.</summary>
public partial class PlayerBuildController : Component;
