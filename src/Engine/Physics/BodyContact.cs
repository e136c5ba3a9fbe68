namespace Quorin.Engine;

/// <summary>What a moving character ran into.</summary>
/// <param name="Direction">Of the move; (0, −1, 0) when the character comes from above.</param>
public readonly record struct BodyContact(Collider Collider, Vector3 Direction, Vector3 Point, Vector3 Normal)
{
    public SceneObject Object => Collider.Object;
}
