namespace Quorin;

/// <summary>What a player stands on, and where that was.</summary>
public record struct MyControllerColliderHit(SceneObject? touchedObject, Vector3 touchedObjectPosition);
