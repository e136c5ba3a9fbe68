namespace Quorin;

/// <summary>The eyes of the player.</summary>
public partial class PlayerCameraControl : Component;
