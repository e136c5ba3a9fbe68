namespace Quorin.Interaction;

/// <summary>Something that can be picked up.</summary>
public partial class PickableItem : Component;
