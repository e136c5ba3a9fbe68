namespace Quorin.Engine;

/// <summary>The moment two solid things begin to touch, seen from one of them.</summary>
/// <param name="Normal">Points from the other thing to this one.</param>
/// <param name="Velocity">Of the other thing, relative to this one.</param>
public readonly record struct Contact(Collider Own, Collider Other, Vector3 Point, Vector3 Normal, Vector3 Velocity);
