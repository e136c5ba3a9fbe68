namespace Quorin;

/// <summary>What the player wants this frame.</summary>
public partial class InputController : SimpleSingleton<InputController>;
