namespace Quorin.Interaction;

/// <summary>What the player looks at and does with it.</summary>
public partial class Interactions : Component;
