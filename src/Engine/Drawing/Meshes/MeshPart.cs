namespace Quorin.Engine;

public readonly record struct MeshPart(int First, int Count);
