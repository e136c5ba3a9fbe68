namespace Quorin;

/// <summary>Where the ghost of one kind stands, seen from the anchor.</summary>
public readonly record struct BuildOffset(BuildItemId buildId, Vector3 posOffset, Vector3 rotationOffset = default);
