namespace Quorin.Interaction;

/// <summary>Something that can be used.</summary>
public partial class InteractionObject : Component;
